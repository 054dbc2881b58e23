#pragma once

/// An index of asset bundles: the server's, or that of the files on this device.
class ResourcesData {
 public:
  struct AssetBundleData {
    std::string bundleName;
    /// Names the bundle's build; it is only compared.
    std::optional<std::string> crc;
    /// The checksum of the file, in decimal.
    std::optional<std::string> crc32;
    std::optional<std::string> targetDirName;
    int bytes = 0;
  };

  /// Nothing, after a log line, for a text that is no index or that names something other than a plain file.
  static std::optional<ResourcesData> Parse(std::string_view json);
  std::string ToJson() const;

  int count() const { return Count(assetBundleList); }
  int64_t totalBytes() const;
  const AssetBundleData* Find(std::string_view name) const;
  bool HasBundleName(std::string_view name) const { return Find(name); }
  /// Unless there is an entry of that name.
  void Add(AssetBundleData entry);
  /// Replaces the entry of that name, or appends.
  void Set(AssetBundleData entry);
  void Remove(const std::string& name);

  std::vector<AssetBundleData> assetBundleList;
};
