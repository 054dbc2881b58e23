#pragma once

namespace Match {

/// The formation that a team has chosen for its fielders.
struct DefenseFormationData {
  void Reset() { formationId = 2; }

  int formationId = 0;
};

}  // namespace Match
