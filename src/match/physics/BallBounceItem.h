#pragma once

#include "match/physics/FieldRays.h"

/// How a batted ball curves: by `angle` degrees away from centre field, once `point` of its flight is over.
struct BallSlice {
  float angle = 0, point = 0;
};

/// How the ball leaves the bat, the hand, the ground or a wall.
struct BallLaunch {
  Vec3 pos{0};
  float LH = 0, LR = 0;
  /// Converted.
  float force = 0;
  /// Since the ball was hit or thrown.
  float time = 0;
  float airResist = 0;
  bool isThrow = false;
  /// It has met a fence in fair territory before.
  bool afterFence = false;
  std::optional<BallSlice> slice;
};

/// One flight of the ball, up to the ground, the mound or a wall. Times count from its own start unless they say so.
class BallBounceItem {
 public:
  /// Finds where the flight ends; false when the launch gives none.
  bool AddForce(const BallLaunch& launch, int BounceIdx);
  /// Ends it early, at a time of the ball's clock.
  void CutAt(float fTime);

  Vec3 CalcPosition(float fTime) const;
  /// The arc before it is turned and placed: z is forward.
  Vec3 CalcNoWind(float fTime) const;
  /// When it comes down through a height; not a number when it never gets that high.
  float CalcImpactTime(float fStartY, float fTargetY) const;
  /// When it has come this far forward; not a number when the air stops it before.
  float GetZPosTime(float fZPos) const;
  float GetImpactZPos() const { return CalcNoWind(m_fEndTime - launch_.time).z; }
  Vec3 GetYPos(float fY, float& fTime) const;
  float GetMaxY() const;
  /// The two spans in which the ball is below a height, rising and falling; false when it ends above it.
  bool GetCatchableRange(float fHeight, float& start1, float& end1, float& start2, float& end2) const;

  // On the ball's clock.
  float GetStartTime() const { return launch_.time; }
  float GetEndTime() const { return m_fEndTime; }
  float GetOverFenceTime() const { return launch_.time + m_HomeRunTime; }
  bool CheckMyTimeRange(float fTime) const { return m_bUse && launch_.time <= fTime && fTime <= m_fEndTime; }

  bool GetUsedItem() const { return m_bUse; }
  Vec3 GetStartPos() const { return launch_.pos; }
  float GetLHDegree() const { return launch_.LH; }
  float GetLRDegree() const { return launch_.LR; }
  float GetForce() const { return launch_.force; }
  bool AfterFence() const { return launch_.afterFence; }
  bool IsThrowNoBoundBall() const { return m_bIsThrowNoBoundBall; }
  /// Of the apex; negative for a ball that starts downwards.
  float GetMaxTime() const { return m_fMaxTime; }

  float GetImpactTime() const { return m_fImpactTime; }
  /// Just short of a wall; `GetRealPickImpactPos` lies on it.
  Vec3 GetImpactPos() const { return m_v3ImpactPos; }
  Vec3 GetRealPickImpactPos() const { return contact_.point; }
  float GetImpactLHDegree() const { return m_fImpactLHDegree; }
  float GetImpactLRDegree() const { return m_fImpactLRDegree; }
  /// `Max` for open ground.
  MeshAttribute GetImapctMeshAttribute() const { return contact_.surface; }
  int GetTargetID() const { return contact_.targetID; }
  bool GetFenceCollision() const { return m_bFenceCollision; }

  /// It passes the home-run plane.
  bool IsOverFence() const { return m_bHomeRunChecker; }
  Vec3 GetHomeRunPos() const { return m_HomeRunPos; }
  /// It leaves the field at the side, after the ball has landed fair.
  bool IsOutFence() const { return m_bOutFence; }

 private:
  friend class BallPhysics;

  struct Contact {
    SurfaceHit hit;
    float time;
    Vec3 direction;
  };

  float YawAt(float fTime) const;
  float TimeToReach(Vec3 point, float otherwise) const;
  std::optional<Contact> CollisionCheck(int mask, float span) const;
  void HomeRunWallCheck();
  std::optional<Contact> BallCollisionCheck() const;
  void EndAt(const Contact& contact);
  bool EndOnGround();
  void CalcReflectDir(Vec3 direction, Vec3 normal, bool bGroundReflect);

  BallLaunch launch_;
  float forwardSpeed_ = 0, upwardSpeed_ = 0, m_fGravity = 0;
  float m_fMaxTime = 0, m_fGroundImpactTime = 0, m_fImpactTime = 0, m_fEndTime = 0, m_HomeRunTime = 0;
  Vec3 m_v3ImpactPos{0}, m_HomeRunPos{0};
  SurfaceHit contact_;
  float m_fImpactLHDegree = 0, m_fImpactLRDegree = 0;
  bool m_bUse = false, m_bIsThrowNoBoundBall = false, m_bFenceCollision = false, m_bHomeRunChecker = false,
       m_bOutFence = false;
};
