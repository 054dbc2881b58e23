#pragma once

#include "match/physics/BallBounceItem.h"

/// The ball rolling straight on until it stops or meets a wall. Times count from the start of the roll, unless noted.
class BallRollItem {
 public:
  /// False for a ball without force.
  bool AddConvertForce(const BallLaunch& launch);
  /// Ends the roll early; `fTime` is in seconds since the ball was hit or thrown.
  void CutAt(float fTime) { m_fEndTime = fTime; }

  Vec3 CalcPosition(float fTime) const;
  /// When the ball has rolled `fZPos` metres; NaN if it stops before that.
  float CalcZPosTime(float fZPos) const;
  float GetImpactZPos() const {
    return glm::distance(launch_.m_v3StartPos, CalcPosition(m_fEndTime - launch_.m_fStartTime));
  }

  // In seconds since the ball was hit or thrown.
  float GetStartTime() const { return launch_.m_fStartTime; }
  float GetEndTime() const { return m_fEndTime; }
  bool CheckMyTimeRange(float fTime) const { return m_bUse && launch_.m_fStartTime <= fTime && fTime <= m_fEndTime; }

  bool GetUseItem() const { return m_bUse; }
  Vec3 GetStartPos() const { return launch_.m_v3StartPos; }
  float GetLRDegree() const { return launch_.m_fLRDegree; }
  float GetForce() const { return launch_.m_fForce; }
  bool AfterFence() const { return launch_.afterFence; }

  float GetImpactTime() const { return m_fImpactTime; }
  Vec3 GetImpactPos() const { return m_v3ImpactPos; }
  /// True if the roll ends at a wall; only then do the three below mean something.
  bool GetCollision() const { return m_bCollision; }
  float GetImpactLRDegree() const { return m_fImpactLRDegree; }
  float GetImpactForce() const { return m_fImpactForce; }
  MeshAttribute GetImpactMeshAttribute() const { return m_MAttribute; }

 private:
  /// When the ball has rolled `fDistance` metres. `fVelocity` gets the speed that it still has there.
  float CalcTimeFromDistance(float fDistance, float& fVelocity) const;
  void CheckImpactWallbyIntersect();

  BallLaunch launch_;
  Vec3 direction_{0, 0, 1}, m_v3ImpactPos{0};
  float m_fVelocity = 0, m_fAcceleration = 0;
  float m_fImpactTime = 0, m_fEndTime = 0, m_fImpactLRDegree = 0, m_fImpactForce = 0;
  MeshAttribute m_MAttribute = MeshAttribute::Max;
  bool m_bUse = false, m_bCollision = false;
};
