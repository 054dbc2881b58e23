#pragma once

class Face;
struct AssetFile;

/// A character in a font: the typeface that draws it, its number there, and its width.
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
  /// Returns the font "Font/Body". If it is missing, returns one without faces, whose texts take up room but are
  /// invisible.
  static const Ptr<Font>& Default();

  /// Korean, Japanese and Chinese share characters, but write some of them differently. Makes all fonts write them as
  /// `font` does, without changing how bold they are. Null restores each font's own forms.
  static void SetLanguageFont(const Ptr<Font>& font);
  /// Changes whenever the glyphs do.
  static int revision() { return revision_; }

  const Glyph& Find(char32_t character);

 private:
  static inline std::optional<int> languagePlace_;
  static inline int revision_ = 0;

  std::vector<Ptr<Face>> faces_;
  std::unordered_map<char32_t, Glyph> glyphs_;
  int glyphsRevision_ = 0;
};

/// Loads the font at this path.
void ReadValue(std::string_view text, Ptr<Font>& value);
