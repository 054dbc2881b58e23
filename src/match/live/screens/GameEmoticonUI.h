#pragma once

#include "engine/ui/Picture.h"
#include "engine/ui/Toggle.h"
#include "match/presentation/hosts/PlayScreen.h"

/// While the ball is in play, lets the users of a live match send each other small pictures.
class GameEmoticonUI : public PlayScreen {
 public:
  void Describe(Fields& f) override;
  void Init() override;
  void OnEnter(StateType state) override;

  void Reset();
  /// Shows or hides the emoticons as the user has switched them on or off.
  void OnOpen();
  /// Sends an emoticon; it is shown when the server has passed it on.
  void OnSendEmoticon(int emoticonID);
  void OnShowEmoticon(int ID, bool bOffence);
  /// True while the last emoticon that the user has sent is still on the screen.
  bool isShowing() const;

 private:
  bool IsShownIn(StateType state) const override;
  const Ref<Picture>& PlaceOf(bool isOffence) const { return isOffence ? texture_offence : texture_defence; }

  Ref<Object> itemTemplate, group_UnUsed, group_Emoticons, grid_Object;
  Ref<Toggle> toggle_Button;
  Ref<Picture> texture_offence, texture_defence;
  bool isOn = true;
};
