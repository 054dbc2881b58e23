#pragma once

#include "devtools/frame/Inspector.h"
#include "devtools/frame/Lines.h"
#include "devtools/frame/ToolPark.h"
#include "match/running/tables/OverrunPathTBL.h"

/// Shapes the curves on which runners round the bases, and lets a dummy run them.
class OverrunPathTool : public Component, public Inspected {
 public:
  /// In degrees: 0 towards centre field, 90 towards the right.
  static float GetAngle(Vec3 vSrc, Vec3 vDst);
  /// The point of the ground that far from the source, at that angle to the left of the leg.
  static Vec3 GetPosition(Vec3 vSrc, Vec3 vDst, float fAngle, float fDist);

  void Describe(Fields& f) override;
  void OnEdited(std::string_view field) override;

  void LoadAll();
  void Save();
  /// From the chosen start base all the way home.
  void Play();

 protected:
  void OnCreate() override;
  void OnUpdate() override;

 private:
  /// Null when the table lacks it.
  OverrunPathData* FindLeg(int nTargetBase);
  Vec3 SourceOf(const OverrunPathData& row) const;
  std::vector<Vec3> PathOf(const OverrunPathData& row) const;
  void ShowLeg();
  /// Takes the edits into the leg's row.
  void ApplyData();
  void Draw(const OverrunPathData& row);
  void MoveDummy();

  ToolPark park;
  Ref<Lines> lines;
  /// The whole table, since the game needs every row.
  std::vector<OverrunPathData> listSave;

  Choice startBase{{"Home", "First", "Second", "Third"}}, leg{{"To first", "To second", "To third", "To home"}};
  /// The batter's side.
  bool m_bLeft = false;
  float fDist = 0, fBZDist = 0, fBZAngle = 0, fTotal = 0;
  /// A curve to try things on.
  Vec3 vTmpStart{0}, vTmpMid{0}, vTmpEnd{0};
  /// The base that the dummy runs to, or 0, and the metres that he has behind him.
  int nOrder = 0;
  float metresRun = 0;
  Remark outcome;
};
