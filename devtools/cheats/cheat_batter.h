#pragma once

#include "devtools/cheats/CheatManager.h"
#include "devtools/frame/Inspector.h"

/// Everything that determines a batted ball.
struct cheatHitPos {
  bool operator==(const cheatHitPos&) const = default;
  void Describe(Fields& f);

  Vec3 hitPos{0, 0.6f, 0};
  float LHValue = 30, LRValue = 20, hitForce = 230;
  bool hitSlice = false;
  float sliceAngle = 0, slicePoint = 0;
};

/// Keeps batted balls: a log of the latest ones in the match that this tool has started, and a file of those that have
/// a name.
class cheat_batter : public cheatBase, public Inspected {
 public:
  void Initialize(CheatManager& mod) override;
  void Describe(Fields& f) override;
  void OnEdited(std::string_view field) override;

  void SetHitPos(const cheatHitPos& data) { current = data; }
  void SetHitPos(const std::string& key);
  /// Saves the current batted ball in the file under that name. Returns false if the name could not be read back, or if
  /// the file is damaged or cannot be written.
  bool ExportHitpos(const std::string& filename);
  /// Reads the file. Returns false at a damaged line, but keeps the entries before it.
  bool ImportHitpos();
  void AddHitPosLog();
  void ClearHitPosList();

  cheatHitPos current;
  /// The batted balls in the file, in its order.
  Map<std::string, cheatHitPos> hashHitpos;
  std::vector<cheatHitPos> hitPosLog;

  // These settings have no effect.
  bool hitPosAccept = false, hitSliceDefault = false, showHitBlendDeadZone = false, hitMiss = false;
  bool buntSwing = false, hitByPitch = false, ForceBaseReachMotionAccept = false;
  float hitDelayTime = 0.5f;

 private:
  std::string entryName;
  Choice saved, logged;
  Remark outcome;
};
