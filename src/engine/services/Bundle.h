#pragma once

#include "engine/services/FileIndex.h"
#include "engine/services/Resources.h"

struct zip;

/// The assets of one folder as one file to download: a zip archive in which each asset is named by its whole resource
/// path.
class Bundle : public AssetStore {
 public:
  /// Null if the file is missing or isn't an intact archive; damage is logged. Damage to a single asset is only found
  /// when that asset is read. `onDamage` is called once, when the first damage is found.
  static Ptr<Bundle> Open(const std::string& file, std::function<void()> onDamage = {});
  /// Packs the files that lie directly in a folder, and returns the bytes of the bundle. The same files always give the
  /// same bytes.
  static std::string Pack(AssetStore& store, std::string_view folder);

  ~Bundle() override;
  Bundle(const Bundle&) = delete;

  std::optional<std::string> Read(std::string_view file) override;
  std::vector<std::string> List(std::string_view folder) override;
  /// The resource path of one of its assets.
  std::string PathOf(std::string_view assetName) const { return folder_ + std::string(assetName); }

 private:
  Bundle(zip* archive, std::string file);

  zip* archive_;
  std::string file_, folder_;
  FileIndex<uint64_t> entries_;
  std::function<void()> onDamage_;
};
