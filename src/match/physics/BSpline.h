#pragma once

#include "match/physics/Spline.h"

/// Marks an object as a point of a `BSpline`.
class BSplineControlPoint : public Component {
 public:
  Vec3 GetPosition() const { return object().position(); }
};

/// A path through objects of the scene.
class BSpline : public Component {
 public:
  void Describe(Fields& f) override { FIELD(m_controlPoints); }

  /// Lays the path through the points at their current places.
  bool Initialize();
  void Clean() { m_Spline = {}; }
  Vec3 FindPosition(float fDelta) const;
  void SetRotation(Quat rotation) { m_Spline.m_Rotation = rotation; }
  void SetApplyRotate(bool apply) { m_bApplyRotate = apply; }

  std::vector<Ref<BSplineControlPoint>> m_controlPoints;

 protected:
  void OnStart() override { Initialize(); }

 private:
  Spline m_Spline;
  bool m_bApplyRotate = false;
};

/// Counts the time while a camera is carried along a path.
class BSplineRide : public Component {
 public:
  void Describe(Fields& f) override;

  float fMoveTime = 0;
  bool bLoop = false, bAnimOnActive = true;

 protected:
  void OnStart() override { bActive |= bAnimOnActive; }
  /// Moves on by one frame, and returns which share of the way is done; nothing once the time is up.
  std::optional<float> Advance();

  float fAnimTime = 0;
  bool bActive = false;
};

/// Carries a camera along a path while it looks at one object.
class BSplineMover : public BSplineRide {
 public:
  void Describe(Fields& f) override;
  /// Starts the ride from the beginning.
  void SetActive();
  /// With `true`, the camera looks at the ground below the target.
  void SetGroundMode(bool value) { m_bGroundMode = value; }

  Ref<Object> m_CameraTarget, m_RenderCamera;
  Ref<BSpline> m_MoveSpline;

 protected:
  void OnUpdate() override;

 private:
  bool m_bGroundMode = false;
};

/// Carries a camera along one path while it looks at a point that runs along another.
class BSplineTargetMover : public BSplineRide {
 public:
  void Describe(Fields& f) override;
  void SetActive() { bActive = true; }

  Ref<BSpline> camTarget, moveCamera;

 protected:
  void OnUpdate() override;
};
