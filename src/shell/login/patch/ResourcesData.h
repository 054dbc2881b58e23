#pragma once

/// An index of asset bundles: the server's, or that of the files on this device.
class ResourcesData {
 public:
  struct AssetBundleData {
    std::string bundleName;
    /// Identifies the bundle's build. Despite its name, it is not used to check the file; `crc32` is.
    std::optional<std::string> crc;
    /// The checksum of the file, in decimal.
    std::optional<std::string> crc32;
    std::optional<std::string> targetDirName;
    int bytes = 0;
  };

  /// Empty, with a log line, if the text is not an index or names anything but plain files.
  static std::optional<ResourcesData> Parse(std::string_view json);
  std::string ToJson() const;

  int count() const { return Count(assetBundleList); }
  int64_t totalBytes() const;
  const AssetBundleData* Find(std::string_view name) const;
  bool HasBundleName(std::string_view name) const { return Find(name); }
  /// Does nothing if there is an entry of that name.
  void Add(AssetBundleData entry);
  /// Replaces the entry of that name, or appends a new one.
  void Set(AssetBundleData entry);
  void Remove(const std::string& name);

  std::vector<AssetBundleData> assetBundleList;
};
