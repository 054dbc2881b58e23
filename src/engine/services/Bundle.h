#pragma once

#include "engine/services/FileIndex.h"
#include "engine/services/Resources.h"

struct zip;

/// The assets of one folder as one downloadable file: a zip archive of files under their whole resource paths.
class Bundle : public AssetStore {
 public:
  /// A missing file is silently empty, a damaged one is logged and empty. `onDamage` is called once if damage is found,
  /// which may not be before an asset is read.
  static Ptr<Bundle> Open(const std::string& file, std::function<void()> onDamage = {});
  /// The bytes of a bundle of the files directly in a folder. The same files always give the same bytes.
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
