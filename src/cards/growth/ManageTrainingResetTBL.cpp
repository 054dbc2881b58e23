/*
 * Reads rows of a training phase and the cash to undo it.
 */
#include "cards/growth/ManageTrainingResetTBL.h"

TABLE(ManageTrainingResetTBL)

TrainingResetData ManageTrainingResetTBL::ReadRow(const Row& row) { return {row.Enum<TrainingPhase>(0), row.Int(1)}; }
