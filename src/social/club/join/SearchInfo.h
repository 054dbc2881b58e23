#pragma once

#include "social/club/ClubBase.h"
#include "social/club/buffs/Buffs.h"

namespace Club {

/// One club in a list of results.
struct ClubSearch {
  int clubKey() const { return clubBase.clubKey; }

  ClubBase clubBase;
  Buffs buffs;
  /// True if the user has asked to join this club.
  bool isWait = false;
  /// True if its row shows the founding date and the buffs instead of the club's size, overall and ranking.
  bool isDetail = false;
};

/// What the user searches for, and the clubs that were found.
class SearchInfo {
 public:
  NESTED_ENUM(SearchState, int, Normal, JoinSend, Invite)
  NESTED_ENUM(FilterType, int, None, JM_Sign, JM_Free, Max)
  NESTED_ENUM(SortType, int, APoint_Desc, APoint_Asc, AccAPoint_Desc, AccAPoint_Asc, Member_Desc, Member_Asc,
              Overall_Desc, Overall_Asc, ClubWarRank_Desc, Max)
  using List = std::vector<Ptr<ClubSearch>>;

  /// The contents of one answer.
  struct Page {
    List clubs;
    int joinSendCount = 0, inviteCount = 0;
    bool isLast = false;
  };

  /// Resets the search to all clubs, with the best in the club war first, but keeps `joinSendCount` and `inviteCount`.
  void Reset();
  void OnDefault();
  /// Searches from the first page on; the answer replaces the list.
  void OnSearch();
  void OnNextPage();
  /// Asks for the clubs that the user wants to join, or for those that have invited them.
  void OnShow(SearchState state);

  /// Adds a page to the list; the first page of a search replaces the list.
  void Take(Page page);
  /// Marks the club that the user has asked to join.
  void OnWait(int clubKey);
  /// Updates the list after a request to join was withdrawn. If that leaves it empty, asks for all clubs again and
  /// gives false.
  bool OnWithdrawn(int clubKey);

  /// Returns the clubs that pass the filter.
  List Shown() const;

  List lstResult;
  SearchState searchState = SearchState::Normal;
  std::string clubName;
  FilterType filterType = FilterType::None;
  SortType sortType = SortType::ClubWarRank_Desc;
  uint8_t pageNO = 0;
  /// The number of requests that the user has sent, and of invitations that they have received.
  int joinSendCount = 0, inviteCount = 0;
  /// True if the next answer replaces the list, which is then shown from its top.
  bool isRefresh = false;
  bool isLastPage = false;

 private:
  /// False if the request could not be sent.
  bool Ask(int page) const;
};

/// The signed-in user's search.
SearchInfo& Search();

}  // namespace Club
