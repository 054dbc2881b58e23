/*
 * Parses a text file of sprite rectangles into a map of images that share one texture. Decode
 * takes the scale from the first line and hands each later line that isn't blank to ReadSprite,
 * which needs the texture already loaded to check the rectangle against its size. Any error on a
 * line ends the decoding, with the line's number put before the message.
 */
#include "engine/draw/Atlas.h"

#include "engine/draw/Missing.h"
#include "engine/draw/Texture.h"

Ptr<Atlas> Atlas::Decode(const AssetFile& file) {
  Ptr<Atlas> atlas = MakePtr<Atlas>();
  // Without a slash, rfind gives npos, and adding 1 wraps it to 0, so the whole path is the name.
  atlas->name_ = file.path.substr(file.path.rfind('/') + 1);
  atlas->texture_ = file.store.Load<Texture>(file.path);
  if (!atlas->texture_) throw GameError("the atlas has no picture beside it");

  float scale = 0;
  int number = 0;
  for (std::string_view line : SplitViews(file.bytes, '\n')) {
    std::vector<std::string_view> words = Words(line);
    try {
      if (++number == 1) {
        if (words.size() == 2 && words[0] == "scale") scale = ParseFloat(words[1]);
        // Written this way round, the test also turns down NaN.
        if (!(scale > 0)) throw GameError("expected \"scale\" and the pixels per unit");
      } else if (!words.empty()) {
        atlas->ReadSprite(words, scale);
      }
    } catch (const GameError& error) {
      throw GameError(Format("line {0}: {1}", number, error.what()));
    }
  }
  return atlas;
}

void Atlas::ReadSprite(const std::vector<std::string_view>& words, float scale) {
  std::array<float, 8> numbers;
  if (words.size() <= numbers.size()) throw GameError("expected a name and eight numbers");
  // The numbers are counted from the end: "Big Ball" and eight numbers make ten words, so the
  // first two are the name.
  size_t nameWords = words.size() - numbers.size();
  for (size_t i = 0; i < numbers.size(); ++i) numbers[i] = static_cast<float>(ParseInt(words[nameWords + i]));

  auto [x, y, width, height, left, top, right, bottom] = numbers;
  Rect source{{x, y}, {x + width, y + height}};
  if (std::ranges::min(numbers) < 0 || source.isEmpty() || !Rect{Vec2(0), texture_->size()}.Contains(source.max)) {
    throw GameError("the sprite does not lie in the picture");
  }
  if (left + right > width || top + bottom > height) throw GameError("the borders are wider than the sprite");
  // A name may contain spaces.
  std::string name(words.front().begin(), words[nameWords - 1].end());
  // A later line with the same name replaces the earlier sprite. The image holds a bare pointer to
  // the texture, which texture_ keeps alive.
  sprites_[name] = {texture_.get(), source, {left, top, right, bottom}, scale};
}

Ptr<Atlas> Atlas::Common() {
  static Ptr<Atlas> common;
  if (!common) common = LoadOrWarn<Atlas>("atlas", "UIAtlas/A_Common");
  return common;
}

const Image* Atlas::Find(std::string_view sprite) const {
  auto found = sprites_.find(sprite);
  return found == sprites_.end() ? nullptr : &found->second;
}

std::vector<std::string> Atlas::spriteNames() const {
  std::vector<std::string> names;
  for (const auto& [name, image] : sprites_) names.push_back(name);
  return names;
}

void ReadValue(std::string_view text, Ptr<Atlas>& value) { value = LoadOrWarn<Atlas>("atlas", text); }
