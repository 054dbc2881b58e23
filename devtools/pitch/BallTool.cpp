/*
 * Loads the pitches of one table file, lets a copy of the current one be edited, and shows its
 * fastest and slowest flight as curves over the field. Edits change only that copy, ballDataED;
 * UpdateSplineData puts it back into the manager's list, and SaveData writes that list. A throw
 * starts either from the inspector or when the pitcher's motion ends, which OnLateUpdate notices;
 * OnThrow then sets the clock and the path, and OnFixedStep moves the ball along it. Both flights
 * need the same number of points, since one index chooses among the points of both.
 */
#include "devtools/pitch/BallTool.h"

#include "cards/tables/PlayerTBL.h"
#include "devtools/frame/Tool.h"
#include "engine/draw/SceneCamera.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Input.h"
#include "league/tables/TeamListTBL.h"

TOOL("pitch", BallTool, "the flight of each kind of pitch")

namespace {

constexpr Vec3 kTarget{0, BallTool::pitchingPosY, BallTool::homeDistance};

Spline Through(std::span<const Vec3> points) {
  Spline spline;
  spline.Initialize(points);
  return spline;
}

// Turns the whole path about the origin, so a path that begins there still does. A crossing at
// (0.5, 1.0, 18.44) gives the direction (-0.5, -0.2, 18.44), which moves it by about half a metre
// in x and 0.2 m down, close to the target (0, 0.8, 18.44).
void AimAtTheCentre(std::vector<Vec3>& points, float zeroTime) {
  Vec3 crossing = Through(points).FindPosition(zeroTime);
  Quat turn = LookRotation({-crossing.x, kTarget.y - crossing.y, kTarget.z});
  for (Vec3& point : points) point = turn * point;
}

}  // namespace

// Samples the path in steps of 0.001 and returns the first sample at or beyond the plate, so the
// result can be up to one step late.
float BallTool::FindZeroPosition(std::span<const Vec3> points) {
  Spline spline = Through(points);
  for (float t = 0; t < 1; t += 0.001f) {
    if (spline.FindPosition(t).z >= homeDistance) return t;
  }
  return 1;
}

void BallTool::Describe(Fields& f) {
  FIELDS(outcome, ballDataFile, point, position, m_fRatio, bFreeMode, bThrowCamera);
  f("uID", ballDataED.uID), f("dataName", ballDataED.dataName), f("inTime", ballDataED.inTime),
      f("outTime", ballDataED.outTime);
  f("minSpeed", ballDataED.minSpeed), f("maxSpeed", ballDataED.maxSpeed);
  f("throwViewThrowRatio", ballDataED.throwViewThrowRatio), f("hitViewThrowRatio", ballDataED.hitViewThrowRatio);
  f("로드(L)", this, [this] { LoadData(); });
  // The entries below read or change the current pitch, which does not exist while the list is
  // empty.
  if (!ballDataMgr.isLoaded()) return;
  f("저장(S)", this, [this] { SaveData(); });
  f("던지기(T)", this, [this] { OnThrow(); });
  f("Wind up (W)", this, [this] { WindUp(); });
  f("수정(U)", this, [this] { UpdateSplineData(); });
  f("이전(Z)", this, [this] { RefreshInspectorData(ballDataMgr.GetPrevBallData()); });
  f("다음(X)", this, [this] { RefreshInspectorData(ballDataMgr.GetNextBallData()); });
  f("리셋(R)", this, [this] { OnResetBasicSpline(); });
  f("제로위치", this, [this] { ZeroPosition(); });
  f("구질추가", this, [this] { NewData(); });
  f("구질삭제", this, [this] { DeleteData(); });
  f("포인터중심", this, [this] { ResetPointer(); });
  f("AI BALL", this, [this] { AIPointer(); });
  f("Slow motion (1)", this, [] { Time::scale = 0.1f; });
  f("Full speed (2)", this, [] { Time::scale = 1; });
  f("AI볼 수정+다음(TEST)", this,
    [this] { AIPointer(), UpdateSplineData(), RefreshInspectorData(ballDataMgr.GetNextBallData()); });
}

void BallTool::OnCreate() {
  TurnThePark();
  park.Load(0);
  ballMgr.Initialize();
  lines = Object::Create("Flights", park.world)->Add<Lines>();
  SetModelViewer();
  SetActiveCamera();
  LoadData();
  Inspector::Open(object())->Add("pitch", this);
}

// Under this parent a local point (x, y, z) lands at (-x, y, 18.44 - z). Home plate thus goes from
// the origin to z = 18.44, and the mound comes to the origin.
void BallTool::TurnThePark() {
  Ref<Object> turned = Object::Create("Turned", park.world);
  turned->localPosition = {0, 0, homeDistance};
  turned->SetLocalAngles({0, 180, 0});
  for (const char* name : {"[Stadium]", "InFieldCamera", "Directional Light"})
    park.world->Find(name)->SetParent(turned);
}

void BallTool::SetModelViewer() {
  viewer = Object::Create("Pitcher", park.world)->Add<PlayerViewer>();
  viewer->object().localPosition = {0, 0.23f, 0};
  const PlayerData& pitcher = *PlayerTBL::FindRow([](const PlayerData& row) { return row.isPitcher(); });
  viewer->Initialize(pitcher.playerID, TeamListTBL::GetData(pitcher.teamID)->homeUniform());
  // Must follow Initialize, because WindUp reads the hand from the player that Initialize builds.
  WindUp();
}

void BallTool::WindUp() {
  bool isLeft = viewer->player->isLeftHand;
  viewer->Play(E_PLAYER_POSITION::ePP_P, isLeft, viewer->OwnMotion(E_PLAYER_POSITION::ePP_P, isLeft));
}

void BallTool::LoadData() {
  bool isRead = ballDataMgr.LoadData(ballDataFile.name());
  outcome = {isRead ? BallDataTBL::Inst().ToString() : ballDataFile.name() + " could not be loaded."};
  // After a failed load the manager still has its earlier pitches, so the edited copy stays as
  // well.
  if (isRead) RefreshInspectorData(ballDataMgr.GetCurBallData());
}

void BallTool::SaveData() {
  // The manager saves its own list, so edits that were not put back are missing from the file. The
  // comparison covers the current pitch only.
  bool isWhole = ballDataMgr.GetCurBallData() == ballDataED;
  outcome = {!ballDataMgr.SaveData() ? "Not saved." : isWhole ? "Saved." : "Saved without the edits: 수정(U)"};
}

// Overwrites the edited copy, so changes that were not put back are lost. The point names list
// SPMax first and then SPMin: with 5 points each, indices 0 to 4 are SPMax and 5 to 9 are SPMin.
void BallTool::RefreshInspectorData(const BallData& pitch) {
  ballDataED = pitch;
  point.names.clear();
  for (const char* flight : {"SPMax", "SPMin"}) {
    for (int i = 0; i < Count(ballDataED.SPMax); ++i) point.names.push_back(Format("{0} {1}", flight, i));
  }
  // The new pitch may have fewer points than the one before.
  point.index = std::min(point.index, Count(point.names) - 1);
}

void BallTool::NewData() { RefreshInspectorData(ballDataMgr.InsertData("New pitch")); }

void BallTool::DeleteData() {
  ballDataMgr.DeleteData();
  RefreshInspectorData(ballDataMgr.GetCurBallData());
}

// With 5 points per flight, index 7 is beyond SPMax and gives SPMin[7 % 5], its third point.
Vec3& BallTool::chosenPoint() {
  int count = Count(ballDataED.SPMax);
  return At(point.index < count ? ballDataED.SPMax : ballDataED.SPMin, point.index % count);
}

void BallTool::OnEdited(std::string_view field) {
  if (field == "ballDataFile") LoadData();
  if (field == "bThrowCamera") SetActiveCamera();
  // OnLateUpdate copies the chosen point into position in the other direction, so the field
  // follows when another point is chosen.
  if (field == "position" && ballDataMgr.isLoaded()) chosenPoint() = position;
}

void BallTool::SetActiveCamera() {
  park.ActiveCamera(bThrowCamera ? CameraType::Pitcher_View_01 : CameraType::Batter_View_02);
}

// Throws the edited copy, so a change can be tried before it is put back into the list.
void BallTool::OnThrow(std::optional<Vec3> hand) {
  float ratio = std::clamp(m_fRatio, 0.f, 1.f), speed = Lerp(ballDataED.minSpeed, ballDataED.maxSpeed, ratio);
  // Prevents a division by zero below; a flight that is under way goes on.
  if (speed <= 0) return;
  constexpr float kSecondsInAnHour = 3600;
  throwTime = 0;
  // The length of the whole flight in seconds, with the speed in metres per hour. At speed 144000
  // and a ratio of 1 it is 18.44 * 3600 / 144000 = 0.461.
  secPrtMeter = ballDataED.throwViewThrowRatio * homeDistance * kSecondsInAnHour / speed;
  Vec3 release = hand.value_or(ballDataED.PointsAt(ratio).front());
  ballMgr.BuildSplinePoint_Tool(ballDataED, ratio, release, bFreeMode ? throwPos : kTarget);
}

void BallTool::OnResetBasicSpline() {
  int count = Count(ballDataED.SPMax);
  // Spaces the points evenly on a straight line from the origin to a little beyond the plate, so
  // that FindZeroPosition meets the plate before the path ends.
  for (int i = 0; i < count; ++i) ballDataED.SPMax[i] = (kTarget + kAxisForward) * (float(i) / (count - 1));
  ballDataED.SPMin = ballDataED.SPMax;
}

void BallTool::ZeroPosition() {
  ballDataED.inTime = FindZeroPosition(ballDataED.SPMax);
  ballDataED.outTime = FindZeroPosition(ballDataED.SPMin);
}

void BallTool::AIPointer() {
  // The turns below need the times at which the present paths cross the plate, so these are found
  // first.
  ZeroPosition();
  AimAtTheCentre(ballDataED.SPMax, ballDataED.inTime);
  AimAtTheCentre(ballDataED.SPMin, ballDataED.outTime);
}

void BallTool::ResetPointer() { throwPos = kTarget; }

void BallTool::PickThrowPosition() {
  if (Input::touches().empty() || Input::touches().front().pressed) return;
  Vec3 eye = park.gameCamera->object().position();
  Vec3 ray = park.gameCamera->UnitsToWorld({Input::touches().front().position, 1}) - eye;
  // Follows the ray from the camera to the plane of the plate. An eye at z = 20.44 and a ray with
  // z = -1 give a reach of 2. A negative reach lies behind the camera, and a ray parallel to the
  // plane gives no finite one.
  float reach = (homeDistance - eye.z) / ray.z;
  if (reach > 0 && std::isfinite(reach)) throwPos = eye + ray * reach;
}

void BallTool::OnFixedStep() {
  PickThrowPosition();
  throwTime += Time::delta;
  // Before the first throw both times start at 0 and secPrtMeter stays 0, so nothing is moved.
  if (throwTime < secPrtMeter) return ballMgr.UpdateBallLocation(throwTime, secPrtMeter);
  if (ballMgr.ballType != BallType::None) ballMgr.DestroyBall();
}

void BallTool::OnLateUpdate() {
  if (!ballDataMgr.isLoaded()) return;
  // The exchange stores this frame's state and yields the last one, so the throw happens once, in
  // the frame in which the motion has ended.
  if (std::exchange(isWindingUp, viewer->isPitching()) && !isWindingUp) OnThrow(viewer->throwHand());
  position = chosenPoint();
  lines->Clear();
  DrawFlight(ballDataED.SPMax, Lines::kYellow);
  DrawFlight(ballDataED.SPMin, Lines::kBlue);
  lines->AddMark(throwPos, 0.1f, Color{});
}

void BallTool::DrawFlight(const std::vector<Vec3>& points, Color color) {
  constexpr int kSteps = 40;
  // In free mode the path is turned by the direction from pitching height to throwPos. While
  // throwPos is still the centre, that direction is straight ahead and the turn changes nothing.
  Quat aim = bFreeMode ? LookRotation(throwPos - Vec3(0, pitchingPosY, 0)) : Quat(1, 0, 0, 0);
  Spline spline = Through(points);
  for (int i = 0; i < kSteps; ++i) {
    lines->Add(aim * spline.FindPosition(float(i) / kSteps), aim * spline.FindPosition(float(i + 1) / kSteps), color);
  }
  // The chosen point is recognised by its address, so the points must be the vectors of ballDataED
  // themselves and not copies.
  for (const Vec3& one : points)
    lines->AddMark(aim * one, &one == &chosenPoint() ? 0.1f : 0.03f, &one == &chosenPoint() ? Lines::kRed : color);
}
