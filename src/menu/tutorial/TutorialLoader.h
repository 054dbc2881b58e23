#pragma once

namespace TutorialLoader {

/// Loads the tutorial match of that club: at home, one run behind, with one out in the top of the last inning. False
/// when a table lacks its rows.
bool Start(int teamNo);

}  // namespace TutorialLoader
