#pragma once

#include "match/physics/FieldRays.h"

/// How a batted ball curves. After the fraction `m_fSlicePoint` of its flight it begins to turn away from centre field,
/// by `m_fSliceAngle` degrees in all.
struct BallSlice {
  float m_fSliceAngle = 0, m_fSlicePoint = 0;
};

/// How the ball leaves the bat, the hand, the ground or a wall.
struct BallLaunch {
  Vec3 m_v3StartPos{0};
  float m_fLHDegree = 0, m_fLRDegree = 0;
  /// The ball's speed times its mass, which `PhysicsUtil` calls a converted force.
  float m_fForce = 0;
  /// Seconds since the ball was hit or thrown.
  float m_fStartTime = 0;
  float m_fAirResist = 0;
  bool bIsThrowBall = false;
  /// True if the ball has already met a fence in fair territory.
  bool afterFence = false;
  std::optional<BallSlice> slice;
};

/// One flight of the ball, up to the ground, the mound or a wall. Times count from its own start unless noted.
class BallBounceItem {
 public:
  /// Finds where the flight ends; false if the launch gives no flight.
  bool AddForce(const BallLaunch& launch, int BounceIdx);
  /// Ends the flight early; `fTime` is in seconds since the ball was hit or thrown.
  void CutAt(float fTime);

  Vec3 CalcPosition(float fTime) const;
  /// Where the ball would be if it flew from the origin straight towards z. Despite the name, this takes the air into
  /// account.
  Vec3 CalcNoWind(float fTime) const;
  /// When the ball comes down through a height; not a number if it never gets that high.
  float CalcImpactTime(float fStartY, float fTargetY) const;
  /// When the ball has come this far forward; not a number if the air stops it before.
  float GetZPosTime(float fZPos) const;
  float GetImpactZPos() const { return CalcNoWind(m_fEndTime - launch_.m_fStartTime).z; }
  Vec3 GetYPos(float fY, float& fTime) const;
  float GetMaxY() const;
  /// When the ball first rises above a height, and when it falls below it again; false if it does not do both.
  bool GetYPosTime(float yPos, float& fTime1, float& fTime2) const;
  /// The two spans in which the ball is below a height, rising and falling; false if the flight ends above that height.
  bool GetCatchableRange(float fHeight, float& start1, float& end1, float& start2, float& end2) const;

  // In seconds since the ball was hit or thrown.
  float GetStartTime() const { return launch_.m_fStartTime; }
  float GetEndTime() const { return m_fEndTime; }
  float GetOverFenceTime() const { return launch_.m_fStartTime + m_HomeRunTime; }
  bool CheckMyTimeRange(float fTime) const { return m_bUse && launch_.m_fStartTime <= fTime && fTime <= m_fEndTime; }

  bool GetUsedItem() const { return m_bUse; }
  Vec3 GetStartPos() const { return launch_.m_v3StartPos; }
  float GetLHDegree() const { return launch_.m_fLHDegree; }
  float GetLRDegree() const { return launch_.m_fLRDegree; }
  float GetForce() const { return launch_.m_fForce; }
  bool AfterFence() const { return launch_.afterFence; }
  bool IsThrowNoBoundBall() const { return m_bIsThrowNoBoundBall; }
  /// The time of the highest point; negative for a ball that starts downwards.
  float GetMaxTime() const { return m_fMaxTime; }

  float GetImpactTime() const { return m_fImpactTime; }
  /// Where the flight ends. At a wall this is a point just short of it, and `GetRealPickImpactPos` the one on the wall.
  Vec3 GetImpactPos() const { return m_v3ImpactPos; }
  Vec3 GetRealPickImpactPos() const { return contact_.point; }
  float GetImpactLHDegree() const { return m_fImpactLHDegree; }
  float GetImpactLRDegree() const { return m_fImpactLRDegree; }
  /// The kind of surface that the ball has met; `Max` for open ground.
  MeshAttribute GetImapctMeshAttribute() const { return contact_.surface; }
  int GetTargetID() const { return contact_.targetID; }
  bool GetFenceCollision() const { return m_bFenceCollision; }

  /// True if the ball flies over the fence, through the invisible plane that stands on it.
  bool IsOverFence() const { return m_bHomeRunChecker; }
  Vec3 GetHomeRunPos() const { return m_HomeRunPos; }
  /// True if the ball leaves the field at the side after it has landed fair.
  bool IsOutFence() const { return m_bOutFence; }

 private:
  friend class BallPhysics;

  struct Contact {
    SurfaceHit hit;
    float time;
    Vec3 direction;
  };

  /// The direction of the flight at that time, as an LR angle.
  float CalcSlice(float fTime) const;
  bool CalcGroundImpactPos();
  float TimeToReach(Vec3 point, float otherwise) const;
  std::optional<Contact> CollisionCheck(int Mask, float fImpactTime) const;
  void HomeRunWallCheck();
  std::optional<Contact> BallCollisionCheck() const;
  void EndAt(const Contact& contact);
  bool EndOnGround();
  void CalcReflectDir(Vec3 v3Direction, Vec3 v3Normal, bool bGroundReflect);

  BallLaunch launch_;
  float forwardSpeed_ = 0, upwardSpeed_ = 0, m_fGravity = 0;
  float m_fMaxTime = 0, m_fGroundImpactTime = 0, m_fImpactTime = 0, m_fEndTime = 0, m_HomeRunTime = 0;
  Vec3 m_v3ImpactPos{0}, m_HomeRunPos{0};
  SurfaceHit contact_;
  float m_fImpactLHDegree = 0, m_fImpactLRDegree = 0;
  bool m_bUse = false, m_bIsThrowNoBoundBall = false, m_bFenceCollision = false, m_bHomeRunChecker = false,
       m_bOutFence = false;
};
