#pragma once

#include "ui/controls/DetailButton.h"

class AuctionGraphUI;
class Button;
class IRecord;
class Label;
class PlayerBase;
class PlayerDetailStateUI;
class Sprite;
class Toggle;
namespace Auction {
struct WeeklyPrice;
}
namespace Net {
struct PlayerRecordInfo;
}
namespace Unit {
class PlayerRecordUI;
}

/// What the detail popup shows beside the front and the back of a card: its state, its records and its place in the
/// market.
class PlayerDefaultInfoUI : public Component {
 public:
  NESTED_ENUM(Record, int, Real, Season, Action, Simul, Max)

  /// One paragraph for each thing that the card's kind does better than others.
  static std::string GetSpecialFuncString(const Ptr<PlayerBase>& card);

  void Describe(Fields& f) override;
  void Apply(const Ptr<PlayerBase>& card, bool isMine, DetailBox::DetailButton detailButton);
  void ApplyRecord(const Net::PlayerRecordInfo& info);
  void ApplyAuction(Auction::WeeklyPrice weekly);
  void RefreshPrice();
  void Adjust();

  void OnBookMark();
  void OnClickSpecialFunc();
  void OnRealRecord() { SelectRecord(Record::Real); }
  void OnSeason() { SelectRecord(Record::Season); }
  void OnVersusAction() { SelectRecord(Record::Action); }
  void OnVersus() { SelectRecord(Record::Simul); }

  /// Asks the server for the card's records.
  Callback<> SendRecordAction;

 private:
  void OnCreate() override;
  void SetRecodeYear(const Ptr<PlayerBase>& card);
  void SetFavoriteIcon(bool isFavorite);
  void InitRecord(bool isMine);
  void SelectRecord(Record source);

  std::array<Ref<Label>, 6> label;
  Ref<Unit::PlayerRecordUI> recordUI;
  Ref<PlayerDetailStateUI> DetailStateUI;
  Ref<AuctionGraphUI> auctionGraphUI;
  Ref<Label> label_RecodeYear, label_SpecialFunc, label_UnAuction;
  Ref<Sprite> sprite_FavoriteIcon, sprite_UnAuction;
  Ref<Button> btn_Favorite, btn_SpecialFunc;
  Ptr<PlayerBase> playerBase;
  // Indexed by `Record`.
  std::array<Ref<Toggle>, 4> toggle_record;
  std::array<Ptr<IRecord>, 4> record;
};
