#pragma once

#include "engine/draw/Image.h"

struct AssetFile;

/// Named sprites that share one texture.
///
/// `PATH.atlas` lies beside `PATH.png`. Its first line is `scale PIXELS_PER_UNIT`, each further one
/// `name x y width height left top right bottom`: pixels from the top left corner, then the widths of the borders,
/// which keep their size when the sprite is stretched.
class Atlas {
 public:
  static constexpr std::array extensions{".atlas"};
  static Ptr<Atlas> Decode(const AssetFile& file);
  /// The atlas in which a sprite is looked for if its own atlas lacks it.
  static Ptr<Atlas> Common();
  /// The sprites that show words, in the current language. They replace those of the common atlas; null if the language
  /// has none.
  static inline Ptr<Atlas> words;

  /// The last part of its path.
  const std::string& name() const { return name_; }
  const Ptr<Texture>& texture() const { return texture_; }
  /// Null when there is no such sprite.
  const Image* Find(std::string_view sprite) const;
  /// In the order of the alphabet.
  std::vector<std::string> spriteNames() const;

 private:
  void ReadSprite(const std::vector<std::string_view>& words, float scale);

  std::string name_;
  Ptr<Texture> texture_;
  std::map<std::string, Image, std::less<>> sprites_;
};

/// Loads the atlas at this path.
void ReadValue(std::string_view text, Ptr<Atlas>& value);
