#pragma once

/// One run of a fielder: where he is at each time. Times are in seconds since the play began.
class DefenseMove {
 public:
  /// A run at an even speed.
  static DefenseMove Straight(float startTime, float endTime, Vec3 from, Vec3 to);
  /// A run that starts from rest and reaches `speed` after `accelTime` seconds. If `endTime` comes before that, the
  /// fielder stops short of `to`.
  static DefenseMove Accelerated(float speed, float startTime, float endTime, Vec3 from, Vec3 to, float accelTime);
  /// A run on a curve, which begins towards the side that the fielder faces.
  static DefenseMove Curved(float startTime, float endTime, Vec3 from, Vec3 to, Vec3 facing);

  Vec3 PositionAt(float time) const;
  /// True while the fielder has to keep turning into his running direction, which he does only on a curve.
  bool IsSteering(float time) const;

  float m_StartTime = 0, m_EndTime = 0;

 private:
  enum class Type { Straight, Accelerated, Curved };

  Type type = Type::Straight;
  Vec3 m_StartPos{0}, m_EndPos{0};
  float m_AccelEndTime = 0;
  Vec3 m_AccelEndPos{0};
  Vec3 m_vMidPointPos{0};
};

/// Carries out a fielder's moves: each takes over when its start time comes.
class DefenseMoveController {
 public:
  struct Step {
    Vec3 position;
    /// True if the fielder has to turn towards `position` before he moves there.
    bool isSteering;
  };

  /// Adds a move. One that starts at once cancels all others; one that ends before it starts is ignored.
  void SetMove(const DefenseMove& move, float now);
  /// Cancels the current move and those that wait.
  void Reset();
  /// Where the fielder is at the time `now`; nothing if no move is going on.
  std::optional<Step> Update(float now);

 private:
  std::optional<DefenseMove> CurMove;
  std::vector<DefenseMove> waiting;
};
