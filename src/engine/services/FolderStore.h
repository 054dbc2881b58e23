#pragma once

#include "engine/services/FileIndex.h"
#include "engine/services/Resources.h"

/// The files that were below some folders when this was created. If two folders have the same file, the one in the
/// earlier folder is used.
class FolderStore : public AssetStore {
 public:
  explicit FolderStore(const std::vector<std::string>& folders);

  std::optional<std::string> Read(std::string_view file) override;
  std::vector<std::string> List(std::string_view folder) override;
  const std::string* PlaceOf(std::string_view file) override;

  /// Gives these bytes for the file, whatever the folders contain.
  void Override(std::string_view file, std::string bytes);
  void ClearOverrides();

 private:
  FileIndex<std::string> places_, overrides_;
};
