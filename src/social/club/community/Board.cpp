#include "social/club/community/Board.h"

#include "app/text/TextUtility.h"

std::string Board::Line::GetChattingDate() const {
  constexpr StringId kDateAndTime{970110};
  return Manage::Utility::GetStringFormat(kDateAndTime, regDate.month(), regDate.day(), regDate.hour(),
                                          regDate.minute());
}

Board::Line* Board::Find(int idx) {
  auto line = std::ranges::find(lstDesc, idx, &Line::idx);
  return line != lstDesc.end() ? &*line : nullptr;
}

void Board::SortByIndex() { std::ranges::stable_sort(lstDesc, std::greater(), &Line::idx); }

void Board::SortNotice() { std::ranges::stable_sort(lstDesc, {}, &Line::idx); }
