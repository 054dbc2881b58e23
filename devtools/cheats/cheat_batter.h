#pragma once

#include "devtools/cheats/CheatManager.h"
#include "devtools/frame/Inspector.h"

/// All that makes a batted ball.
struct cheatHitPos {
  bool operator==(const cheatHitPos&) const = default;
  void Describe(Fields& f);

  Vec3 hitPos{0, 0.6f, 0};
  float LHValue = 30, LRValue = 20, hitForce = 230;
  bool hitSlice = false;
  float sliceAngle = 0, slicePoint = 0;
};

/// Keeps batted balls: the latest of the test match in a log, and those with a name in a file.
class cheat_batter : public cheatBase, public Inspected {
 public:
  void Initialize(CheatManager& mod) override;
  void Describe(Fields& f) override;
  void OnEdited(std::string_view field) override;

  void SetHitPos(const cheatHitPos& data) { current = data; }
  void SetHitPos(const std::string& key);
  /// Saves the current values under that name, beside the file's other entries. False for a name that could not be
  /// read back, and when the file is damaged or cannot be written.
  bool ExportHitpos(const std::string& filename);
  /// False at a damaged line; the entries before it stay.
  bool ImportHitpos();
  void AddHitPosLog();
  void ClearHitPosList();

  cheatHitPos current;
  /// In the order of the file.
  Map<std::string, cheatHitPos> hashHitpos;
  std::vector<cheatHitPos> hitPosLog;

  // For experiments; the match reads none of these.
  bool hitPosAccept = false, hitSliceDefault = false, showHitBlendDeadZone = false, hitMiss = false;
  bool buntSwing = false, hitByPitch = false, ForceBaseReachMotionAccept = false;
  float hitDelayTime = 0.5f;

 private:
  std::string entryName;
  Choice saved, logged;
  Remark outcome;
};
