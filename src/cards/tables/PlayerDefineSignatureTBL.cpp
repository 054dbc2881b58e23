/*
 * Looks up a signature path by person number; GetPlayerSignatureImage takes an empty path as a
 * missing picture.
 */
#include "cards/tables/PlayerDefineSignatureTBL.h"

TABLE(PlayerDefineSignatureTBL)

PlayerDefineSignatureData PlayerDefineSignatureTBL::ReadRow(const Row& row) { return {row.Int(0), row.Text(1)}; }

std::string PlayerDefineSignatureTBL::GetPath(int personNO) {
  const auto* data = GetData(personNO);
  return data ? data->path : "";
}
