#pragma once

#include "ui/screens/UIBase.h"

class Label;
class WrapContent;

/// The players whom their pieces make today.
class PlayerPieceExchangeBoxUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Init() override;
  bool Shuts() override;
  void Apply();

  /// Both hear a slot.
  Callback<uint8_t> onClickExchange, onPlayerDetail;
  Callback<> onClickExpandPiece;

 protected:
  void OnUpdate() override;

 private:
  void FillPlayer(Object& row, int place, int index);
  void OnClickExpandPiece();
  void OnClickBack() { Shuts(); }

  Ref<Label> label_TodayPiece, label_ExpireTime;
  Ref<WrapContent> players;
};
