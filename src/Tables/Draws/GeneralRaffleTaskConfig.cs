/*
 * Picks the task rows of a raffle by scanning, narrowed by mission and step where given.
 */
namespace Tovik.Tables;

/// <summary>The tasks of the event raffles.</summary>
public sealed class GeneralRaffleTaskConfig : KeyedConfig<GeneralRaffleTaskInfo>
{
    /// <summary>
    /// Should the three numbers stand in several rows, the last one counts; null when none fits.
    /// </summary>
    public GeneralRaffleTaskInfo? GetInfo(int raffleSeriesId, int missionId, int unitId) =>
        Rows.LastOrDefault(row => row.raffleSeriesId == raffleSeriesId && row.missionId == missionId && row.unitId == unitId);

    public List<GeneralRaffleTaskInfo> GetInfoList(int raffleSeriesId, int missionId) =>
        [.. Rows.Where(row => row.raffleSeriesId == raffleSeriesId && row.missionId == missionId)];

    public List<GeneralRaffleTaskInfo> GetInfoList(int raffleSeriesId) =>
        [.. Rows.Where(row => row.raffleSeriesId == raffleSeriesId)];

    /// <summary>
    /// Names a mission once, however many steps it has: rows with missions 2, 2 and 5 give 2 and 5.
    /// </summary>
    public List<int> GetTaskMissionIdList(int raffleSeriesId) =>
        [.. Rows.Where(row => row.raffleSeriesId == raffleSeriesId).Select(row => row.missionId).Distinct()];
}
