#pragma once

#include "shell/login/patch/ResourcesData.h"
#include "shell/login/states/LoginState.h"
#include "ui/boxes/MessageTypes.h"

/// Updates the asset bundles on this device, the files that hold the game's tables and art. Asks the user before a
/// download.
class PatchResources : public LoginState {
 public:
  using LoginState::LoginState;

  /// Empty before the first download, or if the file is damaged.
  static std::optional<ResourcesData> ReadLocalData();
  /// Lists the changed bundles, then the new ones. Deletes those that the server has dropped, from `local` and from the
  /// disk.
  static ResourcesData GetPatchNeedData(ResourcesData& local, const ResourcesData& remote);
  /// Makes the next login fetch the bundle in this file again.
  static void MarkDamaged(const std::string& file);
  static bool IsMarkedDamaged(std::string_view bundleName);
  /// Writes a size like "0.98KB".
  static std::string GetDataSize(int64_t bytes);

  void Enter() override;
  void Exit() override { mLocalData = mPatchNeedData = {}; }

 private:
  Routine PatchStart();
  void AskToDownload();
  void DownloadStartOkCancel(MsgID id);
  void HaveToDownloadForRunning(MsgID id);
  Routine DownloadStart();

  ResourcesData mLocalData, mPatchNeedData;
};
