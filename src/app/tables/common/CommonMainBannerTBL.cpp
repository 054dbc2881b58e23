/*
 * Picks the banners of one type for a language, falling back to English. The pointers lead into
 * the table and end with its next reload.
 */
#include "app/tables/common/CommonMainBannerTBL.h"

TABLE(CommonMainBannerTBL)

CommonMainBannerData CommonMainBannerTBL::ReadRow(const Row& row) {
  return {row.Int(0), row.Int(1), row.Text(2), row.Int(3), row.Int(4), row.Int(5), row.Text(6), row.Int(7)};
}

std::vector<const CommonMainBannerData*> CommonMainBannerTBL::GetDataList(int type, GameSetting::LANGUAGE language) {
  auto bannersIn = [type](GameSetting::LANGUAGE wanted) {
    return FindRows(
        [=](const auto& data) { return data.type == type && (data.language == -1 || data.language == ToInt(wanted)); });
  };
  auto banners = bannersIn(language);
  // Rows with language -1 suit every language, so a single one of this type already prevents the
  // fallback.
  return banners.empty() ? bannersIn(GameSetting::LANGUAGE::ENG) : banners;
}
