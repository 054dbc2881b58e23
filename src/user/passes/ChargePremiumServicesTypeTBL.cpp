#include "user/passes/ChargePremiumServicesTypeTBL.h"

TABLE(ChargePremiumServicesTypeTBL)

ChargePremiumServicesTBLData ChargePremiumServicesTypeTBL::ReadRow(const Row& row) {
  return {.UID = row.Int(0), .type = row.Ints<5>(1, 4), .itemName = row.Ints<5>(2, 4), .value = row.Ints<5>(3, 4)};
}

int ChargePremiumServicesTypeTBL::GetValue(int uid, int type) {
  const auto* service = GetData(uid);
  return service ? AtOrEmpty(service->value, std::ranges::find(service->type, type) - service->type.begin()) : 0;
}
