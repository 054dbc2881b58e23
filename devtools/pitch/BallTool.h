#pragma once

#include "devtools/frame/Inspector.h"
#include "devtools/frame/Lines.h"
#include "devtools/frame/ToolPark.h"
#include "devtools/pitch/BallDataManager.h"
#include "devtools/playermodel/PlayerViewer.h"
#include "match/physics/BallManager.h"

/// Edits how each kind of pitch flies. As in the table of pitches, the pitcher stands at the origin and throws along z,
/// so the stadium is turned round.
class BallTool : public Component, public Inspected {
 public:
  static constexpr float homeDistance = 18.44f, pitchingPosY = 0.8f;

  /// Returns how far along its path the pitch reaches the plate, from 0 to 1; 1 if it never does.
  static float FindZeroPosition(std::span<const Vec3> points);

  void Describe(Fields& f) override;
  void OnEdited(std::string_view field) override;

  /// Throws the current pitch, from the hand or else from the first point of its path.
  void OnThrow(std::optional<Vec3> hand = {});

 protected:
  void OnCreate() override;
  void OnFixedStep() override;
  void OnLateUpdate() override;

 private:
  void TurnThePark();
  void SetModelViewer();
  /// Plays the pitcher's motion; at its end he throws the current pitch.
  void WindUp();
  void LoadData();
  void SaveData();
  void RefreshInspectorData(const BallData& pitch);
  void NewData();
  void DeleteData();
  /// Replaces the current pitch with the edited copy.
  void UpdateSplineData() { ballDataMgr.GetCurBallData() = ballDataED; }
  void OnResetBasicSpline();
  void ZeroPosition();
  /// Turns the paths of the slowest and the fastest pitch so that both cross the middle of the plate.
  void AIPointer();
  void ResetPointer();
  void PickThrowPosition();
  void SetActiveCamera();
  Vec3& chosenPoint();
  void DrawFlight(const std::vector<Vec3>& points, Color color);

  ToolPark park;
  BallManager ballMgr;
  Ref<PlayerViewer> viewer;
  bool isWindingUp = false;
  Ref<Lines> lines;
  BallDataManager ballDataMgr;
  /// A copy of the current pitch, with the changes that were made.
  BallData ballDataED;

  Choice ballDataFile{{"BallData", "BallData_zero"}}, point;
  Vec3 position{0};
  /// The speed of the pitch, from 0 for the slowest to 1 for the fastest.
  float m_fRatio = 0.5f;
  /// If true, a click chooses where the pitch goes.
  bool bFreeMode = false;
  bool bThrowCamera = true;
  Vec3 throwPos{0, pitchingPosY, homeDistance};
  float throwTime = 0, secPrtMeter = 0;
  Remark outcome;
};
