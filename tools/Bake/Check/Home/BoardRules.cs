/*
 * Checks the goals and the shop of the number board. Look goes through the goals one by one, then
 * looks at the target group as a whole, and last at the goods. Goods for a video are weighed by
 * WorthRules, while the others must hold the same as the product in the pay table that their
 * f_cost names.
 */
namespace Tovik.Bake.Check;

/// <summary>The goals and the shop of the number board.</summary>
internal static class BoardRules
{
    /// <summary>
    /// The number of goals that the target group must have, no more and no fewer.
    /// </summary>
    private const int Targets = 5;

    public static void Look(Inspection c)
    {
        var t = c.Tables;
        c.Unbroken(t._MergeConfig);
        c.Unbroken(t._MergeShopConfig);
        c.Each(t._MergeConfig, (goal, at) =>
        {
            at.TextWith(goal.f_desid, 1);
            at.Need(Enum.IsDefined(goal.Mission), $"belongs to no group: {goal.f_mission}");
            foreach (var reward in goal.f_reward)
                at.Award(reward.id, reward.num);
            // The row counts itself, so 1 means that no other has the same pair. The same f_taskid
            // may occur again under another f_mission.
            at.Need(t._MergeConfig.Rows.Count(other => (other.f_mission, other.f_taskid) == (goal.f_mission, goal.f_taskid)) == 1, "another row has its task id");
        });
        // The values are compared in the order in which the list returns them, and each must be
        // above the last: 10, 20, 20 fails. An empty table is let through.
        var targets = t._MergeConfig.GeteInfoList((int)BoardMission.Target);
        if (!t._MergeConfig.IsEmpty)
            c.At(t._MergeConfig, "all").Need(targets.Count == Targets && targets.Zip(targets.Skip(1)).All(pair => pair.First.f_value < pair.Second.f_value), $"the first group has {Targets} rising values");
        c.Each(t._MergeShopConfig, (goods, at) =>
        {
            at.Text(goods.f_nameid);
            // With a time of 0 the goods could not be had on any occasion, so at least 1 is asked.
            at.Need(goods.f_time > 0, "can never be had");
            foreach (var part in goods.f_goods)
                at.Award(part.id, part.num);
            // The parts are valued one by one and added, so the video is weighed against the whole
            // bundle.
            if (goods.IsForVideo)
                WorthRules.Video(at, goods.f_goods.Sum(part => WorthRules.Of(c, part.id, part.num)));
            else
            {
                // For goods that are not for a video, f_cost is the id of a product. If it is
                // missing, its contents count as empty, and the comparison fails unless the goods
                // are empty too. Ids and counts must agree in the same order.
                at.Products(goods.f_cost);
                var contents = t._payConfig.GetInfo(goods.f_cost)?.awardList.Select(part => (part.itemId, part.number)) ?? [];
                at.Need(contents.SequenceEqual(goods.f_goods.Select(part => (part.id, part.num))), "holds something else than its product");
            }
        });
    }
}
