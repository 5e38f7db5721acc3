using System.IO.Compression;
using System.Xml.Linq;

namespace Tovik.Core;

/// <summary>The enemies, grounds, event panels and chapter pictures of a bundle. They belong to one holder, never to the library that all worlds share.</summary>
internal sealed class TemplateBundle
{
    private const string PictureFolder = "chapters";

    /// <summary>Builds every template once, so that a mistake shows now and not in the middle of a run.</summary>
    public TemplateBundle(ZipArchive zip)
    {
        foreach (var entry in zip.Entries)
        {
            var name = Path.GetFileNameWithoutExtension(entry.Name);
            switch (entry.FullName.Split('/'), Path.GetExtension(entry.Name))
            {
                case (["objects", var group and ("enemies" or "grounds" or "events"), _], ".xml"):
                    using (var xml = entry.Open())
                        _ = (Templates[name] = new(name, group, entry.FullName, XElement.Load(xml, LoadOptions.SetLineInfo))).Model;
                    break;
                case (["art", PictureFolder, _], ".png") when World.Current.Storage.Folder is { } home:
                    ChapterPictures[name] = Unpack(entry, Directory.CreateDirectory(Path.Combine(home, PictureFolder)).FullName);
                    break;
            }
        }
    }

    public Dictionary<string, Template> Templates { get; } = [];
    public Dictionary<string, Picture> ChapterPictures { get; } = [];

    /// <summary>Pictures are drawn from files. The bundle has no say in their names.</summary>
    private Picture Unpack(ZipArchiveEntry entry, string folder)
    {
        var file = Path.Combine(folder, $"{ChapterPictures.Count}.png");
        entry.ExtractToFile(file, overwrite: true);
        return Photos.Open(file) ?? throw new InvalidDataException($"{entry.FullName} is no picture");
    }
}
