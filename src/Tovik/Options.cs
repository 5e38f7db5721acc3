/*
 * Turns the command line into one Options object, from which OwnServer, for one, takes the stage
 * and the developer flag. Read walks the words once from left to right. A case that takes a value
 * calls Next, which moves the loop's own index on, so that the value isn't read as an option
 * afterwards. A value given twice keeps the later one.
 */
using System.Globalization;

namespace Tovik;

/// <summary>What the command line asks for.</summary>
internal sealed class Options
{
    public const string Help = """
        Usage: ./play [options]

          --stage N        open the stages up to N and begin there; a new account gets the strength for it
          --join FILE      play on the server that this server.json describes
          --size WxH       size of the window in pixels, or of the picture
          --silent         no sound
          --open NAME      show one sample of a screen, or a scene or object of the content folder; alone it lists the samples
          --after SECONDS  with --picture: how long to wait first (1)
          --picture FILE   write what is seen into a PNG file, without showing a window, and end
          --serve          run only the game server, without a window
          --developer      show the test panel, let the server obey it, and show the whole log
          --help           this page

        The player's data lies in the system's folder for such data, or in the folder that TOVIK_HOME names.
        """;

    /// <summary>0 leaves it to the window.</summary>
    public int Width { get; private set; }
    public int Height { get; private set; }

    /// <summary>The stage to begin at; 0 for the highest one reached.</summary>
    public int Stage { get; private set; }

    /// <summary>The file of a server elsewhere; without it the program starts its own.</summary>
    public string? Join { get; private set; }
    public bool Silent { get; private set; }

    /// <summary>What to show in place of the game.</summary>
    public string? Open { get; private set; }
    /// <summary>
    /// Set when --open is the last word; that use of it names nothing, so it leaves Open as it was.
    /// </summary>
    public bool Lists { get; private set; }
    public string? Picture { get; private set; }
    public float After { get; private set; } = 1;
    public bool Serves { get; private set; }
    public bool Developer { get; private set; }
    /// <summary>
    /// Reading goes on after --help, so an unreadable word behind it still throws.
    /// </summary>
    public bool Asked { get; private set; }

    /// <summary>Reads the options; what is wrong with them comes back as an exception with a line to show.</summary>
    public static Options Read(string[] words)
    {
        var options = new Options();
        for (var i = 0; i < words.Length; i++)
        {
            switch (words[i])
            {
                case "--help" or "-h":
                    options.Asked = true;
                    break;
                // When a guard fails, Next has already moved the index, so the default case names
                // the value and not the option: "--stage 0" complains about "0".
                case "--stage" when int.TryParse(Next(words, ref i), out var stage) && stage > 0:
                    options.Stage = stage;
                    break;
                case "--serve":
                    options.Serves = true;
                    break;
                case "--developer":
                    options.Developer = true;
                    break;
                case "--join":
                    options.Join = Next(words, ref i);
                    break;
                case "--silent":
                    options.Silent = true;
                    break;
                // Must stay ahead of the general case below, where Next would throw for want of a
                // value.
                case "--open" when i + 1 == words.Length:
                    options.Lists = true;
                    break;
                case "--open":
                    options.Open = Next(words, ref i);
                    break;
                case "--picture" when Next(words, ref i) is var file && !string.IsNullOrWhiteSpace(file):
                    options.Picture = file;
                    break;
                // The comma becomes a point, so "1,5" gives 1.5 whatever the system's culture. The
                // number style allows no sign, so "-1" is refused, and IsFinite keeps out NaN and
                // infinity.
                case "--after" when float.TryParse(Next(words, ref i).Replace(',', '.'), NumberStyles.AllowDecimalPoint, CultureInfo.InvariantCulture, out var seconds) && float.IsFinite(seconds):
                    options.After = seconds;
                    break;
                // The pattern wants exactly two parts around a small x: "1280x720" passes, while
                // "1280", "1280X720" and "1280x720x2" end in the default case.
                case "--size" when Next(words, ref i).Split('x') is [var width, var height] && int.TryParse(width, out var w) && int.TryParse(height, out var h) && w > 0 && h > 0:
                    (options.Width, options.Height) = (w, h);
                    break;
                default:
                    throw new FormatException($"\"{words[i]}\" can't be read; --help lists the options.");
            }
        }
        return options;
    }

    /// <summary>
    /// Steps on before it looks, so on success the index rests on the value and the loop goes on
    /// behind it. Past the end, at - 1 is the option itself, which the message names.
    /// </summary>
    private static string Next(string[] words, ref int at) =>
        ++at < words.Length ? words[at] : throw new FormatException($"{words[at - 1]} needs a value.");
}
