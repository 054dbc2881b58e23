#pragma once

#include "devtools/frame/Inspector.h"
#include "devtools/frame/Lines.h"
#include "devtools/frame/ToolPark.h"
#include "match/running/tables/OverrunPathTBL.h"

/// Edits the curves on which runners round the bases, one for each leg (the way from a base to the next), and lets a
/// dummy run along them.
class OverrunPathTool : public Component, public Inspected {
 public:
  /// The direction from one point to the other in degrees: 0 towards centre field, 90 to the right.
  static float GetAngle(Vec3 vSrc, Vec3 vDst);
  /// The point on the ground at the distance `fDist` from `vSrc`, at this angle to the left of the way to `vDst`.
  static Vec3 GetPosition(Vec3 vSrc, Vec3 vDst, float fAngle, float fDist);

  void Describe(Fields& f) override;
  void OnEdited(std::string_view field) override;

  void LoadAll();
  void Save();
  /// Lets the dummy run from the chosen base all the way home.
  void Play();

 protected:
  void OnCreate() override;
  void OnUpdate() override;

 private:
  /// Null if the table has no such leg.
  OverrunPathData* FindLeg(int nTargetBase);
  Vec3 SourceOf(const OverrunPathData& row) const;
  std::vector<Vec3> PathOf(const OverrunPathData& row) const;
  void ShowLeg();
  /// Writes the edited values into the row of this leg.
  void ApplyData();
  void Draw(const OverrunPathData& row);
  void MoveDummy();

  ToolPark park;
  Ref<Lines> lines;
  /// All rows of the table, since the saved file has to contain every one.
  std::vector<OverrunPathData> listSave;

  Choice startBase{{"Home", "First", "Second", "Third"}}, leg{{"To first", "To second", "To third", "To home"}};
  /// True for a run that begins in the left-handed batter's box.
  bool m_bLeft = false;
  float fDist = 0, fBZDist = 0, fBZAngle = 0, fTotal = 0;
  /// Three points of a curve for experiments; it belongs to no leg.
  Vec3 vTmpStart{0}, vTmpMid{0}, vTmpEnd{0};
  /// The base to which the dummy is running, or 0 if he stands still, and the metres that he has run.
  int nOrder = 0;
  float metresRun = 0;
  Remark outcome;
};
