#pragma once

#include "engine/scene/Component.h"
#include "modes/season/messages/SeasonSceneProtocol.h"
#include "modes/season/scene/SeasonSceneManager.h"
#include "net/HostScene.h"
#include "net/IConnectedScene.h"
#include "net/Result.h"
#include "ui/boxes/MessageTypes.h"

class SeasonMainScene;
class SeasonSceneUI;

/// The host of the season: picks the sub-scene that fits where the season stands, and leads from each round to the
/// next.
class SeasonScene : public HostScene<SeasonScene, SeasonSceneUI, SeasonSceneManager, SeasonSceneProtocol>,
                    public IConnectedScene {
 public:
  /// Null in any other scene.
  static SeasonScene* Current();
  /// For a season that client and server may no longer agree on: forgets it, so that the next entry loads it anew,
  /// tells the user and leaves for the main menu.
  static void GiveUp();
  /// Gives up unless the answer is a success.
  static bool Succeeded(Net::Result answer);
  /// For a request without whose answer the scene cannot go on.
  static void Insist(Net::Result sent);
  static void OnMoveMain(MsgID id);

  bool OnBack() override { return Shown<SeasonSubScene>() && Shown<SeasonSubScene>()->OnBack(); }
  bool OnMove(int /*subScene*/) override { return true; }
  void OnReconnected() override;

  /// Enters it anew if it is the current one.
  void Go(SeasonSubScene::Type type) { sceneMgr.ChangeState(type, true); }
  bool IsIn(SeasonSubScene::Type type) const { return sceneMgr.currentObject() && sceneMgr.IsState(type); }
  /// Null unless it is the current sub-scene.
  SeasonMainScene* home() const;

  /// Tells what is about to be played, and goes there once no toast is shown any more.
  void Announce(StringId text, bool mayBeSkipped, SeasonSubScene::Type next);

  void AdjustScene();
  /// With `isReset` the season first moves on to the round that the server has named.
  void OnNextRound(bool isReset);
  /// Starts the user's game, or says why not.
  void OnStartAnswered(Net::Result result);
  /// The server has accepted the start of the user's game, or given back the one that was interrupted.
  void OnMatchStart();
  void OnHRDerbyOpen();
  void OnHRDerbyStart();
  /// Skips the all-star game.
  void OnAllStarBreak();

 protected:
  void OnStart() override;

 private:
  static void ForgetAndLeave();
  /// False when that has ended a stage and the scene has gone on from there.
  bool MoveOn();
  void OpenRound();
  void GoHome();
  Routine GoAfterToast(SeasonSubScene::Type next);
  void OnHRDerbyAnswer();
};
