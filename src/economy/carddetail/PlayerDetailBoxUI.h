#pragma once

#include <variant>

#include "cards/CardResults.h"
#include "economy/market/prices/WeeklyPrice.h"
#include "ui/controls/DetailButton.h"
#include "ui/screens/UIBase.h"

class BoxBaseFrameUI;
class PlayerBase;
class PlayerCompareUI;
class PlayerDetailUI;
class Toggle;

/// The popup that shows one card in full, or two side by side.
class PlayerDetailBoxUI : public UIBase {
 public:
  NESTED_ENUM(Type, int, Compare, Defalut, DefaltOnly)
  NESTED_ENUM(ToggleType, int, Player1, Player2, Compare)
  NESTED_ENUM(eRefreshType, int, record, Auction, Price)
  using RefreshData = std::variant<std::monostate, Net::PlayerRecordInfo, Auction::WeeklyPrice>;

  struct SetInfo {
    void SetPlayers(const Ptr<PlayerBase>& main, const Ptr<PlayerBase>& sub);
    void SetPlayerMain(const Ptr<PlayerBase>& card);
    void SetPlayerSub(const Ptr<PlayerBase>& card);
    void SetBoxType(Type type) { boxType = type; }
    void SetButtonType(int btnType) { detailButton.SetTypeNo(btnType); }
    int buttonTypeNo() const { return detailButton.typeNo; }
    Ptr<PlayerBase> FindPlayer(int uID) const;
    /// Stores the market price of a player at this enchant level and rank, on whichever of the two cards it applies to.
    void SetPrice(int playerID, int enchant, int rank, int64_t price) const;

    Ptr<PlayerBase> mainPlayer, subPlayer;
    Type boxType{};
    eRefreshType refreshType{};
    ToggleType toggleType{};
    DetailBox::DetailButton detailButton;
    /// Whether the cards are the user's.
    bool isMyMain = false, isMySub = false;
  };

  // With a `btnType` above 0, buttons beside the card's facts lead to the screens where these are changed.
  static Ref<PlayerDetailBoxUI> Open(const Ptr<PlayerBase>& main, const Ptr<PlayerBase>& sub, Type boxType, int btnType,
                                     int rosterID);
  /// If `isUniqueID` is true, `id` belongs to one of the user's cards. Otherwise it is a player id, and a card of that
  /// player is made up.
  static Ref<PlayerDetailBoxUI> Open(int id, bool isUniqueID, uint8_t enchant, uint8_t rank, Type boxType, int btnType);
  static Ref<PlayerDetailBoxUI> OpenDetail(const Ptr<PlayerBase>& card, Type boxType, int btnType);
  static Ref<PlayerDetailBoxUI> OpenCompare(int rosterNo, const Ptr<PlayerBase>& main, const Ptr<PlayerBase>& sub,
                                            int btnType);
  static Ref<PlayerDetailBoxUI> OpenOtherDetail(int playerID, uint8_t enchant, uint8_t rank);

  // Called for the server's answers; a closed popup stays closed.
  static void Refresh(eRefreshType type, const RefreshData& data = {});
  static void Adjust();

  void Describe(Fields& f) override;
  bool Shuts() override;
  void Setup();

  void Apply(const Ptr<PlayerBase>& main, const Ptr<PlayerBase>& sub, Type boxType, int btnType, int rosterID);
  void ApplyDetail(const Ptr<PlayerBase>& card, Type boxType, int btnType);
  void ApplyCompare(int rosterNo, const Ptr<PlayerBase>& main, const Ptr<PlayerBase>& sub, int btnType);
  void RefreshRecord(const Net::PlayerRecordInfo& info);
  void RefreshAuction(const Auction::WeeklyPrice& weekly);
  void RefreshPrice();

  void OnPlayer1();
  void OnPlayer2();
  void OnPlayerCompare();
  void OnPositionChange() { RunAndClose(onChangePosition); }
  void OnPlayerChange() { RunAndClose(onChangePlayer); }
  void OnShopAction(int uID);
  void OnClose();

  SetInfo setInfo;
  /// Set by the caller after it has opened a comparison.
  Callback<> onChangePlayer, onChangePosition;

 private:
  static bool IsActiveByTogglePlayerGroup(Type type) { return type == Type::Compare; }
  void SetTitleName(Type type);
  void SetTogglePlayerGroup(Type type);
  void SetPage(ToggleType page);
  void ShowCard(ToggleType page, const Ptr<PlayerBase>& card, bool isMine);
  void RunAndClose(Callback<> action);
  void OnShopClose();

  Ref<PlayerCompareUI> playerCompareUI;
  Ref<PlayerDetailUI> playerDetailUI;
  Ref<BoxBaseFrameUI> baseFrameUI;
  Ref<Object> TogglePlayerGroup;
  std::array<Ref<Toggle>, 3> TogglePlayer;
  int tempUID = 0;
};
