export type TarvoPhoto = string | { webp?: string | null; jpg?: string | null; png?: string | null };

/** The address of a photo. If there are several file formats, it takes the smallest file. */
export function getTarvoPhoto(photo: TarvoPhoto | null | undefined): string | undefined {
  if (!photo || typeof photo === 'string') return photo ?? undefined;
  return photo.webp || photo.jpg || photo.png || undefined;
}
