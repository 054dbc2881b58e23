#pragma once

#include <typeindex>

class Object;

/// A place that assets come from: folders or a bundle. Paths have no extension, and their case does not matter.
///
/// An asset class gives `static constexpr std::array extensions{".png"}` and
/// `static Ptr<T> Decode(const AssetFile&)`, which throws `GameError` (saying where) on a damaged file.
class AssetStore {
 public:
  virtual ~AssetStore() = default;

  /// Reads a whole file by its path with extension.
  virtual std::optional<std::string> Read(std::string_view file) = 0;
  /// The paths, with extension, of all files below a folder.
  virtual std::vector<std::string> List(std::string_view folder) = 0;

  /// Where the file lies on the disk, as it is; null if it lies in an archive or in memory.
  virtual const std::string* PlaceOf(std::string_view) { return nullptr; }

  /// Loads the asset, or returns the one that is loaded already. If the file is missing or damaged, the result is null;
  /// only damage is logged, and only once.
  template <class T>
  Ptr<T> Load(std::string_view path);
  /// Forgets the assets that are not in use. Templates stay, because a `Ref` to one does not keep it alive.
  void ReleaseUnused();

 protected:
  /// Makes the next `Load` of this path read the file again.
  void Forget(std::string_view path);

 private:
  using Decoder = std::shared_ptr<void> (*)(const struct AssetFile&);
  std::shared_ptr<void> Load(std::string_view path, std::type_index type, std::span<const char* const> extensions,
                             Decoder decode);

  std::map<std::pair<std::type_index, std::string>, std::shared_ptr<void>> loaded_;
};

/// A file on its way to becoming an asset.
struct AssetFile {
  /// The path as it was asked for, without extension.
  std::string path;
  std::string bytes;
  /// The store from which the file was read. Other files that it refers to are read from there, too.
  AssetStore& store;
};

template <class T>
Ptr<T> AssetStore::Load(std::string_view path) {
  Decoder decode = [](const AssetFile& file) -> std::shared_ptr<void> { return T::Decode(file).shared(); };
  return std::static_pointer_cast<T>(Load(path, typeid(T), T::extensions, decode));
}

/// A table, a configuration or any other file that its reader parses itself.
struct TextAsset {
  static constexpr std::array extensions{".csv", ".json", ".txt"};
  static Ptr<TextAsset> Decode(const AssetFile& file) { return MakePtr<TextAsset>(TextAsset{file.bytes}); }

  std::string text;
};

/// What is built into the application: `content/`, then what the scripts made in the build folder's `generated/`.
namespace Resources {

/// Its folders are found from the place of the running program.
AssetStore& BuiltIn();
/// False, with a log line that says what to do, when one of those folders is not there.
bool CheckFolders();
/// Replaces the file in the built-in store, or adds it, until `ClearOverrides`; for tests and tools.
void Override(std::string_view file, std::string bytes);
void ClearOverrides();

template <class T>
Ptr<T> Load(std::string_view path) {
  return BuiltIn().Load<T>(path);
}

}  // namespace Resources
