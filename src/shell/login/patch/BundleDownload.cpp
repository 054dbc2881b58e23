/*
 * Fetches the wanted bundles through a few slots and keeps the local index in step with the files
 * on disk. Poll drives everything from the frame loop: a slot takes the next entry, downloads it
 * to a temporary file, has it checked and moved on another thread, and then becomes free. Finished
 * bundles enter the index, which is written in the background. A failure stops new downloads but
 * lets running saves finish, so that their bundles are still recorded.
 */
#include "shell/login/patch/BundleDownload.h"

#include "app/helpers/CRC32.h"
#include "shell/login/patch/PatchDir.h"
#include "shell/login/patch/URL.h"

namespace {

// Waiting on a future without a shared state is undefined, hence the test for valid first.
bool IsReady(const std::future<bool>& work) {
  return work.valid() && work.wait_for(std::chrono::seconds(0)) == std::future_status::ready;
}

/// Moves a download to its place if its checksum is right; otherwise deletes it and returns false.
bool SaveAssetBundle(const std::string& download, const std::optional<std::string>& crc32, const std::string& file) {
  std::optional<std::string> bytes = Files::Read(download);
  // Without a checksum in the index, a file that can be read counts as whole.
  bool isWhole = bytes && (!crc32 || *crc32 == std::to_string(CRC32::GetCRC(*bytes)));
  if (isWhole && Files::Move(download, file)) return true;
  Files::Delete(download);
  return false;
}

std::string AddressOf(const ResourcesData::AssetBundleData& entry) {
  return Brackwood::Service::Patch::URL::BundleURL(entry.targetDirName.value_or(""), entry.bundleName);
}

}  // namespace

BundleDownload::BundleDownload(ResourcesData wanted, ResourcesData local)
    : wanted_(std::move(wanted)), local_(std::move(local)), checkTime_(Time::real) {}

bool BundleDownload::Poll() {
  for (Slot& slot : slots_) Advance(slot);
  // Has to follow the slots: a bundle saved in this call marks the index as stale, and the write
  // started here keeps Poll from reporting the end too early.
  WriteResourceData();
  CheckStall();
  bool isBusy = indexWritten_.valid() || FindIf(slots_, [](const Slot& slot) { return slot.request != nullptr; });
  return !isBusy && (hasFailed_ || next_ == wanted_.count());
}

void BundleDownload::Advance(Slot& slot) {
  if (!slot.request) return Begin(slot);
  if (!slot.saved.valid()) {
    // Drops a request that is still loading. A save that has begun does not come here and is
    // awaited below.
    if (hasFailed_) return slot.request.reset();
    if (!slot.request->Poll()) return;
    if (slot.request->succeeded()) {
      slot.saved = std::async(std::launch::async, SaveAssetBundle, DownloadFile(slot), slot.entry.crc32,
                              PatchDir::BundlePath(slot.entry.bundleName));
    }
  }
  if (slot.saved.valid() && !IsReady(slot.saved)) return;

  // Calling get also empties the future, which makes the slot ready for its next bundle.
  if (slot.saved.valid() && slot.saved.get()) {
    // Counts the size from the server's index, because percent divides by the sum of those sizes.
    completedBytes_ += slot.entry.bytes;
    // Note how large the file is on the disk: by that, a later start recognises it as complete.
    slot.entry.bytes = static_cast<int>(slot.request->receivedBytes());
    local_.Set(slot.entry);
    isIndexStale_ = true;
  } else {
    Log::Warning("[PATCH - DownloadStart] Download failed. URL : {0} {1}", AddressOf(slot.entry),
                 slot.request->failure());
    hasFailed_ = true;
  }
  slot.request.reset();
}

void BundleDownload::Begin(Slot& slot) {
  if (hasFailed_ || next_ == wanted_.count()) return;
  slot.entry = wanted_.assetBundleList[next_++];
  HttpOptions options{.url = AddressOf(slot.entry), .file = DownloadFile(slot), .timeoutSeconds = 0};
  // Adds to the default limit, so a large bundle fits even if it is somewhat larger than the index
  // says.
  options.maxBytes += slot.entry.bytes;
  slot.request = std::make_unique<HttpRequest>(std::move(options));
  slot.request->Poll();
}

std::string BundleDownload::DownloadFile(const Slot& slot) const {
  // The name comes from the slot's position, slot0 to slot2, so parallel downloads never share a
  // file.
  return PatchDir::BundlePath(Format("slot{0}.download", int(&slot - slots_.data())));
}

void BundleDownload::WriteResourceData() {
  if (IsReady(indexWritten_) && !indexWritten_.get()) hasFailed_ = true;
  // The flag is cleared only when no write is running; a change made during a write thus causes
  // another one afterwards.
  if (indexWritten_.valid() || !std::exchange(isIndexStale_, false)) return;
  // The thread gets its own copy of the index, since Advance may change local_ meanwhile.
  indexWritten_ = std::async(std::launch::async, [file = PatchDir::resourcesJsonPath(), index = local_] {
    return Files::Write(file, index.ToJson());
  });
}

void BundleDownload::CheckStall() {
  // Compares totals at intervals of 5 seconds. If the last byte comes just after one check, the
  // next still sees progress, so a stall can last almost 10 seconds before it counts.
  if (Time::real - checkTime_ <= TIME_OUT) return;
  // A slow disk does not count as a stalled download.
  bool isWaitingForServer = FindIf(slots_, [](const Slot& slot) { return slot.request && !slot.request->isDone(); });
  if (isWaitingForServer && receivedBytes() == bytesAtCheck_) {
    Log::Warning("[PATCH] The download has stalled.");
    hasFailed_ = true;
  }
  bytesAtCheck_ = receivedBytes();
  checkTime_ = Time::real;
}

int64_t BundleDownload::receivedBytes() const {
  int64_t bytes = completedBytes_;
  for (const Slot& slot : slots_) bytes += slot.request ? slot.request->receivedBytes() : 0;
  return bytes;
}

float BundleDownload::percent() const {
  // The lower bound of 1 avoids a division by zero when the index gives no sizes.
  return static_cast<float>(receivedBytes()) / std::max<int64_t>(1, wanted_.totalBytes()) * 100;
}
