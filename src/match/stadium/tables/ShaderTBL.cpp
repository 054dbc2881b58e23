#include "match/stadium/tables/ShaderTBL.h"

#include "app/tables/MissingRow.h"

TABLE(ShaderTBL)

const ShaderData* ShaderTBL::GetData(const std::string& shaderName) {
  return OrLogMissing<ShaderTBL>(Find(shaderName), "Shader({0})", shaderName);
}

ShaderData ShaderTBL::ReadRow(const Row& row) {
  return {row.Text(0),     row.Int(1),
          row.Text(2),     {row.Text(3), row.Text(4), row.Text(5), row.Text(6)},
          row.Int(7),      {row.Text(8), row.Text(9), row.Text(10)},
          row.Int(11) == 1};
}
