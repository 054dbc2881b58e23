#pragma once

#include <future>

struct AssetFile;

/// Rows from the top, four bytes a pixel: red, green, blue, alpha.
struct Pixels {
  glm::ivec2 size{0};
  std::vector<uint8_t> bytes;

  Color At(int x, int y) const;
  /// False, and logged, when the file cannot be written.
  bool SavePng(const std::filesystem::path& path) const;
};

/// A picture file, which stays packed until it is first drawn.
class Texture : public std::enable_shared_from_this<Texture> {
 public:
  static constexpr std::array extensions{".png", ".jpg"};
  static Ptr<Texture> Decode(const AssetFile& file);
  /// Makes a texture from a downloaded PNG or JPEG file. Returns null for a damaged one, and logs that.
  static Ptr<Texture> FromBytes(std::string name, std::string bytes);

  /// Makes a clear texture, for a camera or a panel to draw on.
  static Ptr<Texture> Blank(std::string name, glm::ivec2 size);

  /// Throws when the file does not begin like a picture.
  Texture(std::string name, std::string bytes);

  const std::string& name() const { return name_; }
  /// In pixels.
  glm::ivec2 size() const { return size_; }
  /// Gives the pixels with their colours multiplied by alpha; throws when the file is damaged.
  Pixels Unpack() const;
  /// Begins to unpack a large picture on another thread, so that the frame that first draws it need not wait for that.
  void UnpackAhead();

 private:
  Texture() = default;

  std::string name_, bytes_;
  glm::ivec2 size_{0};
  /// Filled until the pixels are asked for. It stands last: its destructor waits for the thread, which reads the rest.
  mutable std::future<Pixels> ahead_;
};

/// Loads the texture at this path.
void ReadValue(std::string_view text, Ptr<Texture>& value);
