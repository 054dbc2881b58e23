#pragma once

namespace Match {

class GameManager;

/// The way to the one running match.
namespace Instance {

/// Null outside a match.
inline Ptr<GameManager> gameMgr;

}  // namespace Instance
}  // namespace Match
