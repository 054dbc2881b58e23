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
  /// Follows the switch.
  void OnOpen();
  /// The picture shows once the server has passed it on.
  void OnSendEmoticon(int emoticonID);
  void OnShowEmoticon(int ID, bool bOffence);
  /// The user's last one is still there.
  bool isShowing() const;

 private:
  bool IsShownIn(StateType state) const override;
  const Ref<Picture>& PlaceOf(bool isOffence) const { return isOffence ? texture_offence : texture_defence; }

  Ref<Object> itemTemplate, group_UnUsed, group_Emoticons, grid_Object;
  Ref<Toggle> toggle_Button;
  Ref<Picture> texture_offence, texture_defence;
  bool isOn = true;
};
