using System.Globalization;

namespace Tovik.Core;

/// <summary>What <see cref="Common"/> writes for the player: counts, in the numbers of his language.</summary>
public static class CountText
{
    extension(Common)
    {
        /// <summary>Room for any count as it is written here.</summary>
        public static int LongestNumber => 24;

        public static string ConvertIntToString(int number) => ConvertLongToString(number);

        /// <summary>A count as short as the counters show it: 9999, 10.0k, 2.5m.</summary>
        public static string ConvertLongToString(long number)
        {
            Span<char> letters = stackalloc char[Common.LongestNumber];
            return new(letters[..WriteNumber(number, letters)]);
        }

        /// <summary>Writes such a count without making a text of it, and tells how many letters it took.</summary>
        public static int WriteNumber(long number, Span<char> to)
        {
            if (number < 0)
            {
                to[0] = '-';
                return 1 + WriteNumber(-Math.Max(number, -long.MaxValue), to[1..]);
            }
            var (unit, letter) = number switch
            {
                < 10_000 => (1f, ' '),
                < 1_000_000 => (1_000f, 'k'),
                < 1_000_000_000 => (1_000_000f, 'm'),
                _ => (1_000_000_000f, 'b'),
            };
            if (unit == 1)
            {
                number.TryFormat(to, out var digits, default, CultureInfo.InvariantCulture);
                return digits;
            }
            (number / unit).TryFormat(to, out var length, "N1", LanguageMgr.Numbers);
            to[length] = letter;
            return length + 1;
        }

        /// <summary>What is owned of what is needed; red while it is too little.</summary>
        public static string CurrencyShow(int curNum, int payNum)
        {
            var owned = ConvertIntToString(curNum);
            if (curNum < payNum)
                owned = $"<color=red>{owned}</color>";
            return $"{owned}/{ConvertIntToString(payNum)}";
        }

        /// <summary>How much of a goal is reached. Until it is all, that is rounded down, or the last part would look like the whole.</summary>
        public static string ProgressShow(long reached, long goal)
        {
            if (reached < goal)
                reached -= reached % (reached switch { < 10_000 => 1, < 1_000_000 => 100, < 1_000_000_000 => 100_000, _ => 100_000_000 });
            return $"{ConvertLongToString(Math.Min(reached, goal))}/{ConvertLongToString(goal)}";
        }
    }
}
