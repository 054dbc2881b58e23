#pragma once

#include "devtools/frame/Inspector.h"
#include "devtools/frame/Lines.h"
#include "devtools/frame/ToolPark.h"
#include "devtools/pitch/BallDataManager.h"
#include "devtools/playermodel/PlayerViewer.h"
#include "match/physics/BallManager.h"

/// Shapes the flight of each kind of pitch. As in the pitch table, the pitcher stands at the origin and the plate lies
/// along z, so the park is turned round.
class BallTool : public Component, public Inspected {
 public:
  static constexpr float homeDistance = 18.44f, pitchingPosY = 0.8f;

  /// The first share of the way, in thousandths, at which the flight is over the plate; 1 when it never is.
  static float FindZeroPosition(std::span<const Vec3> points);

  void Describe(Fields& f) override;
  void OnEdited(std::string_view field) override;

  /// From the first point of the flight, unless a hand is given.
  void OnThrow(std::optional<Vec3> hand = {});

 protected:
  void OnCreate() override;
  void OnFixedStep() override;
  void OnLateUpdate() override;

 private:
  void TurnThePark();
  void SetModelViewer();
  /// The pitch leaves his hand when the motion ends.
  void WindUp();
  void LoadData();
  void SaveData();
  void RefreshInspectorData(const BallData& pitch);
  void NewData();
  void DeleteData();
  /// Takes the edits into the store.
  void UpdateSplineData() { ballDataMgr.GetCurBallData() = ballDataED; }
  void OnResetBasicSpline();
  void ZeroPosition();
  /// Turns both flights so that they cross the plate at its centre.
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
  /// The current pitch as it is being edited.
  BallData ballDataED;

  Choice ballDataFile{{"BallData", "BallData_zero"}}, point;
  Vec3 position{0};
  /// From the slowest pitch at 0 to the fastest at 1.
  float m_fRatio = 0.5f;
  /// A click then chooses where the pitch goes.
  bool bFreeMode = false;
  bool bThrowCamera = true;
  Vec3 throwPos{0, pitchingPosY, homeDistance};
  float throwTime = 0, secPrtMeter = 0;
  Remark outcome;
};
