#include "engine/draw/Face.h"

#include <ft2build.h>
#include <harfbuzz/hb.h>
#include FT_FREETYPE_H
#include FT_ADVANCES_H
#include FT_OUTLINE_H
#include FT_STROKER_H

namespace {

/// FreeType counts in 64ths of a pixel.
constexpr int kQuarterPixel = 16;

FT_Library Library() {
  static FT_Library library = nullptr;
  if (!library && FT_Init_FreeType(&library)) throw GameError("FreeType does not start");
  return library;
}

void Widen(FT_Glyph& glyph, int quarters) {
  FT_Stroker stroker = nullptr;
  if (FT_Stroker_New(Library(), &stroker)) return;
  FT_Stroker_Set(stroker, quarters * kQuarterPixel, FT_STROKER_LINECAP_ROUND, FT_STROKER_LINEJOIN_ROUND, 0);
  FT_Glyph_StrokeBorder(&glyph, stroker, false, true);
  FT_Stroker_Done(stroker);
}

}  // namespace

Face::Face(Ptr<hb_blob_t> file, int index) : file_(std::move(file)) {
  static int faces = 0;
  id_ = ++faces;
  unsigned size = 0;
  auto* bytes = reinterpret_cast<const FT_Byte*>(hb_blob_get_data(file_.get(), &size));
  if (index < 0 || FT_New_Memory_Face(Library(), bytes, size, index, &face_)) {
    throw GameError(Format("the file is no font, or has no face {0}", index));
  }
  if (!FT_IS_SCALABLE(face_)) {
    FT_Done_Face(face_);
    throw GameError("the font has no outlines");
  }
  hb_face_t* face = hb_face_create(file_.get(), index);
  shaper_ = hb_font_create(face);
  hb_face_destroy(face);
}

Face::~Face() {
  hb_font_destroy(shaper_);
  FT_Done_Face(face_);
}

bool Face::isBold() const { return face_->style_flags & FT_STYLE_FLAG_BOLD; }

std::optional<int> Face::placeInCollection() const {
  return face_->num_faces > 1 ? std::optional<int>(face_->face_index) : std::nullopt;
}

Face& Face::Sibling(int place) {
  if (!placeInCollection() || place == face_->face_index || place >= face_->num_faces) return *this;
  std::unique_ptr<Face>& sibling = siblings_[place];
  if (!sibling) sibling = std::make_unique<Face>(file_, place);
  return *sibling;
}

uint32_t Face::GlyphOf(char32_t character) const { return FT_Get_Char_Index(face_, character); }

float Face::Advance(uint32_t glyph) const {
  FT_Fixed advance = 0;
  FT_Get_Advance(face_, glyph, FT_LOAD_NO_SCALE, &advance);
  return static_cast<float>(advance) / face_->units_per_EM;
}

// FreeType reads only the old kerning table, which modern fonts lack.
float Face::Kerning(char32_t first, char32_t second) {
  auto [entry, isNew] = kerning_.try_emplace(static_cast<uint64_t>(first) << 32 | second, 0.f);
  if (!isNew) return entry->second;

  const uint32_t pair[] = {first, second};
  const hb_feature_t noLigatures{HB_TAG('l', 'i', 'g', 'a'), 0, HB_FEATURE_GLOBAL_START, HB_FEATURE_GLOBAL_END};
  hb_buffer_t* buffer = hb_buffer_create();
  hb_buffer_add_utf32(buffer, pair, 2, 0, 2);
  hb_buffer_guess_segment_properties(buffer);
  hb_shape(shaper_, buffer, &noLigatures, 1);
  if (hb_buffer_get_length(buffer) == 2) {
    int plain = hb_font_get_glyph_h_advance(shaper_, hb_buffer_get_glyph_infos(buffer, nullptr)->codepoint);
    int kerned = hb_buffer_get_glyph_positions(buffer, nullptr)->x_advance;
    entry->second = static_cast<float>(kerned - plain) / face_->units_per_EM;
  }
  hb_buffer_destroy(buffer);
  return entry->second;
}

GlyphBitmap Face::Rasterize(uint32_t index, const GlyphLook& look) {
  if (std::exchange(size_, look.size) != look.size) FT_Set_Char_Size(face_, 0, look.size * kQuarterPixel, 72, 72);
  // Light hinting sharpens the horizontal strokes and leaves the widths alone.
  if (FT_Load_Glyph(face_, index, FT_LOAD_TARGET_LIGHT | FT_LOAD_NO_BITMAP)) return {};

  FT_Outline* outline = &face_->glyph->outline;
  if (look.bold) {
    auto strength = static_cast<FT_Pos>(look.size * kQuarterPixel * kBoldening);
    FT_Outline_EmboldenXY(outline, strength, strength / 2);
  }
  if (look.italic) {
    const FT_Matrix slant{0x10000, 0x3600, 0, 0x10000};
    FT_Outline_Transform(outline, &slant);
  }
  FT_Outline_Translate(outline, look.shift * kQuarterPixel, 0);

  FT_Glyph glyph = nullptr;
  if (FT_Get_Glyph(face_->glyph, &glyph)) return {};
  if (look.outline > 0) Widen(glyph, look.outline);
  GlyphBitmap result;
  if (FT_Glyph_To_Bitmap(&glyph, FT_RENDER_MODE_NORMAL, nullptr, true) == 0) {
    auto* drawn = reinterpret_cast<FT_BitmapGlyph>(glyph);
    result.corner = {drawn->left, drawn->top};
    result.size = {drawn->bitmap.width, drawn->bitmap.rows};
    for (int y = 0; y < result.size.y; ++y) {
      const uint8_t* row = drawn->bitmap.buffer + y * drawn->bitmap.pitch;
      result.coverage.insert(result.coverage.end(), row, row + result.size.x);
    }
  }
  FT_Done_Glyph(glyph);
  return result;
}
