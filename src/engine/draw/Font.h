#pragma once

class Face;
struct AssetFile;

/// A character as a font has it.
struct Glyph {
  /// Null in a font without faces.
  Face* face = nullptr;
  uint32_t index = 0;
  /// In ems.
  float advance = 0;
};

/// A chain of typefaces; the first that has a character draws it.
///
/// `NAME.font` has one line for each: `FILE [face index]`, with the files beside it.
class Font {
 public:
  static constexpr std::array extensions{".font"};
  static Ptr<Font> Decode(const AssetFile& file);
  /// "Font/Body"; when that is missing, a font that takes room and draws nothing.
  static const Ptr<Font>& Default();

  const Glyph& Find(char32_t character);
  /// Every label with this font now draws with the other's glyphs.
  void TakeFacesOf(const Font& other);
  /// Changes whenever the glyphs do.
  int revision() const { return revision_; }

 private:
  std::vector<Ptr<Face>> faces_;
  std::unordered_map<char32_t, Glyph> glyphs_;
  int revision_ = 0;
};

/// Loads by path.
void ReadValue(std::string_view text, Ptr<Font>& value);
