/*
 * Turns each table row into the transfer terms of one training phase.
 */
#include "team/growth/training/tables/ManageTrainingTransferTBL.h"

TABLE(ManageTrainingTransferTBL)

TrainingTransferData ManageTrainingTransferTBL::ReadRow(const Row& row) {
  return {row.Enum<TrainingPhase>(0), row.Int(1), row.Int(2), row.Int(3), row.Int(4), row.Int(5)};
}
