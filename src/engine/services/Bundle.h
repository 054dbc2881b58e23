#pragma once

#include "engine/services/Resources.h"

struct zip;

/// The assets of one folder as one downloadable file: a zip archive.
class Bundle : public AssetStore {
 public:
  /// A missing file is silently empty, a damaged one is logged and empty.
  static Ptr<Bundle> Open(const std::string& file);
  /// The bytes of a bundle of the files directly in a folder. The same files always give the same bytes.
  static std::string Pack(AssetStore& store, std::string_view folder);

  ~Bundle() override;
  Bundle(const Bundle&) = delete;

  std::optional<std::string> Read(std::string_view file) override;
  std::vector<std::string> List(std::string_view folder) override;

 private:
  Bundle(zip* archive, std::string file);

  zip* archive_;
  std::string file_;
};
