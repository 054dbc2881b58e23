#pragma once

#include <future>

#include "engine/services/Http.h"
#include "shell/login/patch/ResourcesData.h"

/// Downloads asset bundles, which hold the game's tables and art, three at a time. Each is recorded in the local index,
/// so that an interrupted patch can go on later. Other threads check the bundles and write the index, because that
/// would hold up a frame.
class BundleDownload {
 public:
  /// How many seconds may pass without a new byte.
  static constexpr double TIME_OUT = 5;

  BundleDownload(ResourcesData wanted, ResourcesData local);

  /// Call this once a frame. True when the download has ended, well or not, and the index is on disk.
  bool Poll();
  bool hasFailed() const { return hasFailed_; }
  float percent() const;

 private:
  struct Slot {
    ResourcesData::AssetBundleData entry;
    std::unique_ptr<HttpRequest> request;
    std::future<bool> saved;
  };

  void Advance(Slot& slot);
  void Begin(Slot& slot);
  std::string DownloadFile(const Slot& slot) const;
  void WriteResourceData();
  void CheckStall();
  int64_t receivedBytes() const;

  ResourcesData wanted_, local_;
  std::array<Slot, 3> slots_;
  std::future<bool> indexWritten_;
  int next_ = 0;
  int64_t completedBytes_ = 0, bytesAtCheck_ = 0;
  double checkTime_;
  bool hasFailed_ = false, isIndexStale_ = false;
};
