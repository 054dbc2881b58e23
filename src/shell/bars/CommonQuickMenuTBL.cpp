#include "shell/bars/CommonQuickMenuTBL.h"

TABLE(CommonQuickMenuTBL)

CommonQuickMenuData CommonQuickMenuTBL::ReadRow(const Row& row) {
  return {row.Int(0), row.Enum<QuickType>(1), row.Int(2), row.Int(3), row.Int(4), row.Int(5), row.Int(6), row.Text(7)};
}
