#pragma once

/// One run of a fielder: where he is at each time of the fielding clock.
class DefenseMove {
 public:
  /// At an even speed.
  static DefenseMove Straight(float startTime, float endTime, Vec3 from, Vec3 to);
  /// From rest up to `speed` in `accelTime` seconds. A run that is over before that ends short of `to`.
  static DefenseMove Accelerated(float speed, float startTime, float endTime, Vec3 from, Vec3 to, float accelTime);
  /// Bows first to the side that he faces.
  static DefenseMove Curved(float startTime, float endTime, Vec3 from, Vec3 to, Vec3 facing);

  Vec3 PositionAt(float time) const;
  /// Whether he faces along his way at that time.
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
    /// He turns to it before he goes there.
    bool isSteering;
  };

  /// One that starts now calls off those that wait; one that ends before it starts is ignored.
  void SetMove(const DefenseMove& move, float now);
  /// Also drops the moves that still wait.
  void Reset();
  /// Nothing once he has been put on the end of his move.
  std::optional<Step> Update(float now);

 private:
  std::optional<DefenseMove> CurMove;
  std::vector<DefenseMove> waiting;
};
