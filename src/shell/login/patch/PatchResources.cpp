/*
 * Compares the index on this device with the server's and downloads what differs, once the user
 * agrees. PatchStart reads both indexes and either goes straight to PatchComplete or asks the
 * user; the answer starts DownloadStart, or PatchStart again after a refusal. The two index
 * members carry the data across the message box, from the comparison to the download. The static
 * methods work on the stored index alone, which lets other code mark a bundle as damaged for the
 * next login.
 */
#include "shell/login/patch/PatchResources.h"

#include "app/text/TextUtility.h"
#include "engine/services/Http.h"
#include "platform/device/PluginUtilityQSL.h"
#include "shell/AppMaster.h"
#include "shell/login/LoginScene.h"
#include "shell/login/patch/BundleDownload.h"
#include "shell/login/patch/PatchDir.h"
#include "shell/login/patch/URL.h"
#include "ui/boxes/MessageBoxUI.h"

using Manage::Utility::GetStringFormat;

std::optional<ResourcesData> PatchResources::ReadLocalData() {
  std::string text = Files::ReadText(PatchDir::resourcesJsonPath()).value_or("");
  return text.empty() ? std::nullopt : ResourcesData::Parse(text);
}

ResourcesData PatchResources::GetPatchNeedData(ResourcesData& local, const ResourcesData& remote) {
  ResourcesData needed;
  // Goes through a copy, because Remove changes the list during the loop.
  for (const auto& mine : std::vector(local.assetBundleList)) {
    std::string file = PatchDir::BundlePath(mine.bundleName);
    const auto* theirs = remote.Find(mine.bundleName);
    if (!theirs) {
      Files::Delete(file);
      // Changes only the index in memory; the file is rewritten after a bundle has been
      // downloaded.
      local.Remove(mine.bundleName);
    } else if (!mine.crc32 || mine.crc != theirs->crc || mine.crc32 != theirs->crc32 ||
               Files::Size(file) != mine.bytes) {
      needed.Add(*theirs);
    }
  }
  for (const auto& theirs : remote.assetBundleList) {
    if (!local.HasBundleName(theirs.bundleName)) needed.Add(theirs);
  }
  return needed;
}

void PatchResources::MarkDamaged(const std::string& file) {
  ResourcesData index = ReadLocalData().value_or(ResourcesData());
  for (auto& entry : index.assetBundleList) {
    // An entry that is marked already is skipped, which saves writing the index again.
    if (PatchDir::BundlePath(entry.bundleName) != file || !entry.crc32) continue;
    // Removes only the checksum from the index. The bundle stays, because what is readable in it may be of use until
    // the next login.
    entry.crc32.reset();
    Files::Write(PatchDir::resourcesJsonPath(), index.ToJson());
  }
}

// False as well if there is no readable index or no such entry.
bool PatchResources::IsMarkedDamaged(std::string_view bundleName) {
  std::optional<ResourcesData> index = ReadLocalData();
  const auto* entry = index ? index->Find(bundleName) : nullptr;
  return entry && !entry->crc32;
}

std::string PatchResources::GetDataSize(int64_t bytes) {
  double size = bytes;
  for (const char* unit : {"KB", "MB", "GB"}) {
    // Changes the unit above 1000 but divides by 1024: 1000 stays "1000bytes", 1001 becomes
    // "0.98KB", and 1048576, which is 1024 KB, goes on to "1.00MB".
    if (bytes > 1000 && (size /= 1024) <= 1000) return Format("{0:n2}{1}", size, unit);
  }
  return Format("{0}bytes", bytes);
}

void PatchResources::Enter() {
  if (Config::isPatchMode) return sceneMgr.Start(PatchStart());
  ChangeState(LoginSceneSeq::PatchComplete);
}

Routine PatchResources::PatchStart() {
  constexpr StringId kCheckingUpdates{999033};
  sceneUI().UpdateStateMsg(kCheckingUpdates);
  // Gives the screen a frame to show the message before the index is read from the disk.
  co_await NextFrame{};
  mLocalData = ReadLocalData().value_or(ResourcesData());

  HttpRequest request({.url = Brackwood::Service::Patch::URL::resourcesJsonURL()});
  while (!request.Poll()) co_await NextFrame{};
  auto mCdnData = request.succeeded() ? ResourcesData::Parse(request.body()) : std::nullopt;
  // Without the server's index nothing can be compared, so the login fails here and no local
  // bundle is touched.
  if (!mCdnData) {
    Log::Warning("[PATCH] No asset index. {0}", request.failure());
    co_return Fail();
  }

  mPatchNeedData = GetPatchNeedData(mLocalData, *mCdnData);
  if (mPatchNeedData.count() > 0) co_return AskToDownload();
  ChangeState(LoginSceneSeq::PatchComplete);
}

void PatchResources::AskToDownload() {
  constexpr StringId kNotEnoughSpace{900957}, kNotEnoughRoom{999034}, kAskToDownload{999035};
  int64_t total = mPatchNeedData.totalBytes();
  // Checked before the question, since an agreed download could not be completed. Closing this box
  // quits the game.
  if (PluginUtilityQSL::_GetFreeDiskSize() < total) {
    MessageBoxUI::Open({.notiType = NotiType::Alert,
                        .title = kNotEnoughSpace,
                        .msg = GetStringFormat(kNotEnoughRoom, GetDataSize(total)),
                        .onMsg = &AppMaster::OnForceQuit});
    return;
  }
  MessageBoxUI::Open({.msgType = MsgType::OkCancel,
                      .notiType = NotiType::Question,
                      .msg = GetStringFormat(kAskToDownload, GetDataSize(total)),
                      .onMsg = {this, &PatchResources::DownloadStartOkCancel}});
}

void PatchResources::DownloadStartOkCancel(MsgID id) {
  constexpr StringId kMustDownload{999118};
  if (id == MsgID::Ok) return sceneMgr.Start(DownloadStart());
  // A refusal does not skip the patch: after this box the check starts over and asks again.
  MessageBoxUI::Open({.msg = kMustDownload, .onMsg = {this, &PatchResources::HaveToDownloadForRunning}});
}

void PatchResources::HaveToDownloadForRunning(MsgID) { sceneMgr.Start(PatchStart()); }

Routine PatchResources::DownloadStart() {
  // Empties both members; another attempt fills them anew in PatchStart.
  BundleDownload download(std::move(mPatchNeedData), std::move(mLocalData));
  while (!download.Poll()) {
    sceneUI().UpdatePatch(download.percent());
    co_await NextFrame{};
  }
  // Bundles that were saved before the failure are in the index already, so the next attempt
  // fetches only the rest.
  if (download.hasFailed()) co_return Fail();
  ChangeState(LoginSceneSeq::PatchComplete);
}
