#pragma once

#include "match/physics/BallRollItem.h"
#include "match/physics/PhysicsUtil.h"

enum class ObjectReportType : int;

/// The whole path of a batted or thrown ball, worked out at its launch: up to five flights, then up to three rolls.
/// Times are seconds since the launch. `PhysicsUtil` says what raw and converted forces are.
class BallPhysics {
 public:
  using BallReportCallBack = Callback<ObjectReportType>;

  /// Forgets the path.
  void Initialize();
  /// If the ball doesn't take off, `Hit` and `Throw` try steeper angles. They return false if none of them helps.
  bool Hit(Vec3 pos, float LH, float LR, float rawForce, std::optional<BallSlice> slice = {});
  /// `force` is the speed times the ball's mass.
  bool Throw(Vec3 pos, Vec3 dir, float LH, float force, bool bAirResist);
  /// The ball jumps off a fielder at `fErrorTime`; the path up to then stays.
  void CreateAfterError_Ball(float fErrorTime, float fLH, float fLR, float rawForce);

  void SetReportFunction(BallReportCallBack report) { m_ReportCallback = std::move(report); }
  /// Moves the ball's clock on and reports what has happened by then.
  void Advance(float seconds);
  bool IsActive() const { return clock_.m_bActive; }
  bool IsImpacted() const { return clock_.m_bImpacted; }
  /// Seconds since the launch. This clock stops when the ball rests; `GetAliveTime` goes on.
  float GetActionTime() const { return clock_.m_fActionTime; }
  void SetActionTime(float fTime) { clock_.m_fActionTime = fTime; }
  float GetAliveTime() const { return clock_.m_fAliveTime; }
  /// The seconds that the whole path takes.
  float GetLiveTime() const { return m_fLiveTime; }

  Vec3 GetStartPos() const { return m_BallBounceItem[0].GetStartPos(); }
  float GetLHDegree() const { return m_BallBounceItem[0].GetLHDegree(); }
  float GetLRDegree() const { return m_BallBounceItem[0].GetLRDegree(); }
  Quat GetRotation() const;
  /// The raw force of the last hit.
  float GetOrigForce() const { return m_fOrigForce; }
  const BallBounceItem& GetBallBounceItem(int index) const { return At(m_BallBounceItem, index); }
  const BallRollItem& GetBallRollItem(int index) const { return At(m_BallRollItem, index); }

  Vec3 GetPosition() const { return GetPosition(clock_.m_fActionTime); }
  /// Where the ball is at this time; after the end of its path that is its resting point.
  Vec3 GetPosition(float fTime) const;
  /// The time at which the ball has travelled `fZPos` metres over the ground; 0 if it never comes that far.
  float GetZPosTime(float fZPos) const;
  /// The raw force with which the current flight or roll began.
  float GetRevertForce(float fTime) const;

  Vec3 GetImpactPosition(int index) const { return GetBallBounceItem(index).GetImpactPos(); }
  float GetImpactTime(int index) const { return GetBallBounceItem(index).GetEndTime(); }
  // These three count from the start of flight `index`.
  Vec3 GetPosition(int index, float fTime) const { return GetBallBounceItem(index).CalcPosition(fTime); }
  Vec3 GetYPos(int index, float fHeight, float& fTime) const {
    return GetBallBounceItem(index).GetYPos(fHeight, fTime);
  }
  float GetZPosTime(int index, float fZPos) const { return GetBallBounceItem(index).GetZPosTime(fZPos); }

  /// The flight, or the roll, that is going on at this time; null if there is none.
  const BallBounceItem* BounceAt(float fTime) const;
  const BallRollItem* RollAt(float fTime) const;
  bool IsBounce(float fTime) const { return BounceAt(fTime); }
  bool IsBounce(float fTime, int& idx) const;
  bool IsRoll(float fTime, int& idx) const;

  // `index` gets the first flight for which this is true, or -1.
  bool IsOverFence(int& index) const;
  bool IsOutSideFenceAfterFair(int& index) const;
  bool IsCollision(Vec3& pos, int& index) const;
  /// True if the ball goes over the fence without a bounce.
  bool IsHomerun() const { return m_BallBounceItem[0].IsOverFence(); }
  /// True if the ball is foul. `checkBoundIdx` says what to judge: -1 the whole path, 0 the place of the first impact,
  /// 1 that of the second, and so on.
  bool IsFoul(int checkBoundIdx = -1) const;

  /// True if the ball has come off a wall by the time `fTime`.
  bool CheckFenseImpact(float fTime) const;
  /// True if the ball ever comes off a fence in fair territory.
  bool CheckFenseImpact() const;
  // The time and the converted force of the last contact with a wall.
  float GetFenseImpactTime() const { return m_fFenceImpactTime; }
  float GetFenseImpactForce() const { return m_fFenceImpactForce; }

  /// The share of its force that a ball keeps when it bounces at this angle.
  static float CalcAttenValue(float fLHDegree, float matAttenValue, bool bFense);

 private:
  struct Clock {
    float m_fActionTime = 0, m_fAliveTime = 0;
    bool m_bActive = false, m_bImpacted = false, m_bRepHomerun = false, m_bInfieldFlyJudge = false;
  };

  bool Launch(BallLaunch launch);
  bool AddForce(const BallLaunch& launch);
  bool Fly(BallLaunch& ball, int firstIndex);
  void Roll(BallLaunch ball, int firstIndex);
  void NoteWall(BallLaunch& ball, float force);
  void MarkWhereItLeaves();
  int FirstFlight(bool (BallBounceItem::*test)() const) const;
  Vec3 FoulTestPoint() const;

  void CheckZeroImpact(float fTime);
  bool CheckHomeRun(float fTime);
  bool HasLeftThePark(float fTime) const;

  std::array<BallBounceItem, PhysicsUtil::cfBallImpactCount> m_BallBounceItem;
  std::array<BallRollItem, PhysicsUtil::cfBallRollCount> m_BallRollItem;
  float m_fOrigForce = 0, m_fLiveTime = 0, m_fFenceImpactForce = 0, m_fFenceImpactTime = 0;
  Clock clock_;
  BallReportCallBack m_ReportCallback;
};
