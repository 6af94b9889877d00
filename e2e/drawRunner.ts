/**
 * Draws somebody who runs in place, seen from the front. This function is sent to a page as text, so it can't use
 * anything else from this file.
 */
export function drawRunner(pen: CanvasRenderingContext2D, seconds: number, stepsPerMinute: number) {
  const { width, height } = pen.canvas;
  const size = height / 640;
  const limb = (color: string, thickness: number, ...points: [number, number][]) => {
    pen.strokeStyle = color;
    pen.lineWidth = thickness;
    pen.beginPath();
    for (const point of points) pen.lineTo(...point);
    pen.stroke();
  };
  const phase = (seconds * stepsPerMinute * Math.PI) / 60;

  pen.resetTransform();
  pen.fillStyle = '#d8d4cc';
  pen.fillRect(0, 0, width, height);
  pen.fillStyle = '#a58f78';
  pen.fillRect(0, 0.86 * height, width, 0.14 * height);
  pen.lineCap = pen.lineJoin = 'round';
  pen.translate(width / 2, 0);
  pen.scale(size, size);
  pen.translate(0, -8 * Math.abs(Math.sin(phase)));

  for (const side of [-1, 1]) {
    const lift = Math.max(side * Math.sin(phase), 0);
    const knee: [number, number] = [side * 26, 440 - 45 * lift];
    const foot: [number, number] = [side * 26, 550 - 75 * lift];
    limb('#2c3440', 34, [side * 20, 330], knee);
    limb('#d9a184', 26, knee, foot);
    limb('#e04a3a', 26, [foot[0], foot[1] + 10], [foot[0] + side * 8, foot[1] + 16]);
    const swing = Math.max(-side * Math.sin(phase), 0);
    const elbow: [number, number] = [side * 78, 250];
    limb('#3a6ea5', 26, [side * 46, 175], elbow);
    limb('#d9a184', 20, elbow, [side * (66 - 20 * swing), 262 - 80 * swing]);
  }
  limb('#d9a184', 26, [0, 130], [0, 170]);
  limb('#3a6ea5', 62, [-20, 190], [20, 190], [12, 310], [-12, 310], [-20, 190]);
  pen.fillStyle = '#d9a184';
  pen.beginPath();
  pen.ellipse(0, 100, 32, 40, 0, 0, 7);
  pen.fill();
  pen.fillStyle = '#3b2a20';
  pen.beginPath();
  pen.ellipse(0, 82, 34, 28, 0, Math.PI, 0);
  pen.fill();
  for (const side of [-1, 1]) {
    pen.beginPath();
    pen.arc(side * 12, 100, 3.5, 0, 7);
    pen.fill();
  }
  limb('#8a4b3c', 4, [-9, 121], [9, 121]);
}
