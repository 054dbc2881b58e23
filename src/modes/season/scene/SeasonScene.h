#pragma once

#include "engine/scene/Component.h"
#include "modes/season/messages/SeasonSceneProtocol.h"
#include "modes/season/scene/SeasonSceneManager.h"
#include "net/HostScene.h"
#include "net/Result.h"
#include "ui/boxes/MessageTypes.h"

class SeasonMainScene;
class SeasonSceneUI;
namespace Net {
struct SeasonMatchResult;
}

/// The season's scene: picks the sub-scene that fits where the season stands, and leads from each round to the next. A
/// round is a day of the schedule.
class SeasonScene : public HostScene<SeasonScene, SeasonSceneUI, SeasonSceneManager, SeasonSceneProtocol> {
 public:
  /// Null in any other scene.
  static SeasonScene* Current();
  /// Tells the user that the season cannot go on, and leaves for the main menu. The season is forgotten, so the next
  /// entry loads it again. Call this when client and server may no longer agree on it.
  static void GiveUp();
  /// Gives up unless the answer is a success.
  static bool Succeeded(Net::Result answer);
  /// Gives up unless the request was sent, because the scene cannot go on without its answer.
  static void Insist(Net::Result sent);
  static void OnMoveMain(MsgID id);
  /// Shows what the user has earned with a game. If the season was left before the answer came, only their money is
  /// refreshed.
  static void OnMatchEnd(Net::Result answer, const Net::SeasonMatchResult& info);

  bool OnBack() override { return Shown<SeasonSubScene>() && Shown<SeasonSubScene>()->OnBack(); }
  bool OnMove(int /*subScene*/) override { return true; }

  /// Shows that sub-scene, and enters it again if it is the current one.
  void Go(SeasonSubScene::Type type) { sceneMgr.ChangeState(type, true); }
  bool IsIn(SeasonSubScene::Type type) const { return sceneMgr.currentObject() && sceneMgr.IsState(type); }
  /// The home screen; null while another sub-scene is shown.
  SeasonMainScene* home() const;

  /// Shows `text` as a toast, and goes to `next` once it has gone.
  void Announce(StringId text, bool mayBeSkipped, SeasonSubScene::Type next);

  void AdjustScene();
  /// Opens a round. With `isReset` the season first moves on to the one that the server has named.
  void OnNextRound(bool isReset);
  /// Starts the user's game, or says why not.
  void OnStartAnswered(Net::Result result);
  /// Plays the user's game. Called once the server has accepted its start, or has sent back a game that was
  /// interrupted.
  void OnMatchStart();
  void OnHRDerbyOpen();
  void OnHRDerbyStart();
  /// Skips the all-star game.
  void OnAllStarBreak();

 protected:
  void OnStart() override;

 private:
  /// Moves the season on to the round that the server has named. False if the scene has gone elsewhere, because a stage
  /// such as the pennant race has ended.
  bool MoveOn();
  void OpenRound();
  void GoHome();
  Routine GoAfterToast(SeasonSubScene::Type next);
  void OnHRDerbyAnswer();
};
