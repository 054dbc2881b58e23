#pragma once

namespace Match {

class GameManager;

/// Reads from the fielders and runners what the play that has just ended was, and enters it in the records.
void RecordPlay(GameManager& match);

}  // namespace Match
