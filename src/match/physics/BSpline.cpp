/*
 * Carries cameras along paths through scene objects. A `BSpline` turns its control points into a
 * curve, and `Advance` turns the elapsed time into a share of the way, which the movers pass to
 * `FindPosition`. The path is laid in `Initialize`, so control points that move later have no
 * effect until it runs again.
 */
#include "match/physics/BSpline.h"

#include "app/helpers/Debug.h"
#include "engine/scene/FieldList.h"

COMPONENT(BSplineControlPoint)
COMPONENT(BSpline)
COMPONENT(BSplineMover)
COMPONENT(BSplineTargetMover)

bool BSpline::Initialize() {
  auto refuse = [](std::string_view why) {
    Debug::LogWarning(why);
    return false;
  };
  if (m_controlPoints.empty()) return refuse("BSpline, No Control Point...");
  if (Count(m_controlPoints) < SplineData::kFewestPoints) return refuse("BSpline, Control Point Length <= 3");
  std::vector<Vec3> points;
  for (const auto& point : m_controlPoints) points.push_back(point->GetPosition());
  return m_Spline.Initialize(points) || refuse("BSpline, Spline Initialize Fail!!");
}

Vec3 BSpline::FindPosition(float fDelta) const {
  return m_bApplyRotate ? m_Spline.FindPosition(fDelta) : m_Spline.FindABSPosition(fDelta);
}

void BSplineRide::Describe(Fields& f) { FIELDS(fMoveTime, bLoop, bAnimOnActive); }

// With a `fMoveTime` of 4, one second gives 0.25. The end itself yields nothing, even in a loop,
// so the camera keeps its last place for that frame. A `fMoveTime` of 0 also yields nothing and is
// never divided by.
std::optional<float> BSplineRide::Advance() {
  fAnimTime += Time::delta;
  if (fAnimTime < fMoveTime) return fAnimTime / fMoveTime;
  if (bLoop) fAnimTime = 0;
  return {};
}

void BSplineMover::Describe(Fields& f) {
  BSplineRide::Describe(f);
  FIELDS(m_CameraTarget, m_RenderCamera, m_MoveSpline, m_bGroundMode);
}

void BSplineMover::SetActive() {
  fAnimTime = 0;
  bActive = true;
}

void BSplineMover::OnUpdate() {
  // Without a target the ride stops, and it stays stopped until `SetActive`, even if a target is
  // set again.
  if (!m_CameraTarget) bActive = false;
  if (!bActive) return;
  Vec3 target = m_CameraTarget->position();
  if (auto share = Advance()) {
    m_RenderCamera->SetPosition(m_MoveSpline->FindPosition(*share));
    m_RenderCamera->LookAt({target.x, m_bGroundMode ? 0 : target.y, target.z});
  } else if (!bLoop) {
    // After the ride the camera stands still but keeps following the target, now at its real
    // height even in ground mode.
    m_RenderCamera->LookAt(target);
  }
}

void BSplineTargetMover::Describe(Fields& f) {
  BSplineRide::Describe(f);
  FIELDS(camTarget, moveCamera);
}

void BSplineTargetMover::OnUpdate() {
  // While inactive, `Advance` is not called, so the time stands still too.
  auto share = bActive ? Advance() : std::nullopt;
  if (!share) return;
  // The target point moves first, so that the camera turns to its place in this frame and not in
  // the last.
  camTarget->object().SetPosition(camTarget->FindPosition(*share));
  moveCamera->object().SetPosition(moveCamera->FindPosition(*share));
  moveCamera->object().LookAt(camTarget->object().position());
}
