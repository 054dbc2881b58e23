#pragma once

struct FT_FaceRec_;
struct hb_blob_t;
struct hb_font_t;

/// How a glyph is to look on the screen.
struct GlyphLook {
  /// The font's size and the width of the line around the glyph, in quarters of a pixel.
  int size = 0, outline = 0;
  /// How far it is shifted to the right, in quarters of a pixel.
  int shift = 0;
  bool bold = false, italic = false;
};

/// How much of each pixel a glyph covers, in rows from the top.
struct GlyphBitmap {
  /// The top left corner, relative to where the letter begins on its base line; y points up.
  glm::ivec2 corner{0}, size{0};
  std::vector<uint8_t> coverage;
};

/// One typeface of a font file. Lengths are in ems.
class Face {
 public:
  /// Throws when the file is damaged or has no such face.
  Face(Ptr<hb_blob_t> file, int index);
  ~Face();
  Face(const Face&) = delete;

  /// No two faces have the same.
  int id() const { return id_; }
  bool isBold() const;
  /// The face's index in the font file, if that file is a collection of faces.
  std::optional<int> placeInCollection() const;
  /// The face with that index in the same collection; this face if there is none.
  Face& Sibling(int place);
  /// 0 when it lacks the character.
  uint32_t GlyphOf(char32_t character) const;
  float Advance(uint32_t glyph) const;
  float Kerning(char32_t first, char32_t second);
  GlyphBitmap Rasterize(uint32_t glyph, const GlyphLook& look);

  /// What thickening adds to a glyph's width.
  static constexpr float kBoldening = 0.035f;

 private:
  Ptr<hb_blob_t> file_;
  FT_FaceRec_* face_ = nullptr;
  hb_font_t* shaper_ = nullptr;
  int id_, size_ = 0;
  std::unordered_map<uint64_t, float> kerning_;
  std::map<int, std::unique_ptr<Face>> siblings_;
};
