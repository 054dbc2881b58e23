#pragma once

#include "social/club/ClubBase.h"
#include "social/club/buffs/Buffs.h"

namespace Club {

/// One club of a result list.
struct ClubSearch {
  int clubKey() const { return clubBase.clubKey; }

  ClubBase clubBase;
  Buffs buffs;
  /// The user has asked this club to take him.
  bool isWait = false;
  /// Its row shows the description and the buffs.
  bool isDetail = false;
};

/// What the search screen asks for, and the clubs that have come.
class SearchInfo {
 public:
  NESTED_ENUM(SearchState, int, Normal, JoinSend, Invite)
  NESTED_ENUM(FilterType, int, None, JM_Sign, JM_Free, Max)
  NESTED_ENUM(SortType, int, APoint_Desc, APoint_Asc, AccAPoint_Desc, AccAPoint_Asc, Member_Desc, Member_Asc,
              Overall_Desc, Overall_Asc, ClubWarRank_Desc, Max)
  using List = std::vector<Ptr<ClubSearch>>;

  /// What an answer holds.
  struct Page {
    List clubs;
    int joinSendCount = 0, inviteCount = 0;
    bool isLast = false;
  };

  /// Back to all clubs, best in the club war first; the counts stay.
  void Reset();
  void OnDefault();
  /// From the first page. An answer replaces the list.
  void OnSearch();
  void OnNextPage();
  /// The user's own requests, or the clubs that have invited him.
  void OnShow(SearchState state);

  /// The next page of a search, or the first one of it.
  void Take(Page page);
  /// The request waits for the club.
  void OnWait(int clubKey);
  /// False when the list has become empty, so that all clubs are asked for again.
  bool OnWithdrawn(int clubKey);

  /// Those that pass the filter.
  List Shown() const;

  List lstResult;
  SearchState searchState = SearchState::Normal;
  std::string clubName;
  FilterType filterType = FilterType::None;
  SortType sortType = SortType::ClubWarRank_Desc;
  uint8_t pageNO = 0;
  /// Of the user: his requests that wait, and his invitations.
  int joinSendCount = 0, inviteCount = 0;
  /// The next answer replaces the list, which then starts at its top.
  bool isRefresh = false;
  bool isLastPage = false;

 private:
  /// False when the request could not be sent.
  bool Ask(int page) const;
};

/// The user's.
SearchInfo& Search();

}  // namespace Club
