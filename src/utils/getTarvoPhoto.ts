export type TarvoPhoto = string | { webp?: string | null; jpg?: string | null; png?: string | null };

/** The address of a photo: of several forms the smallest. */
export function getTarvoPhoto(photo: TarvoPhoto | null | undefined): string | undefined {
  if (!photo || typeof photo === 'string') return photo ?? undefined;
  return photo.webp || photo.jpg || photo.png || undefined;
}
