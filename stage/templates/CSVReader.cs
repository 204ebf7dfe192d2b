namespace Lumora.Stage;

/// <summary>Reads a table of resources/texts. A cell in quotes may hold commas; "\n" is a line break.</summary>
public static class CSVReader
{
    /// <summary>The cells of each row, by its first one. A missing table is empty.</summary>
    public static Dictionary<string, string[]> Read(string file)
    {
        var rows = new Dictionary<string, string[]>();
        if (Resources.Text("texts/" + file, ".csv") is not { } text)
        {
            Log.Once("Texts", "no table " + file);
            return rows;
        }
        foreach (var line in text.Split('\n').Skip(1))
        {
            var cells = Cells(line.TrimEnd('\r'));
            if (cells[0] != "")
                rows[cells[0]] = cells;
        }
        return rows;
    }

    static string[] Cells(string line)
    {
        var cells = new List<string>(Texts.Languages + 1);
        for (var i = 0; i <= line.Length; i++)
        {
            if (i < line.Length && line[i] == '"')
            {
                var end = i + 1;
                while (end < line.Length && (line[end] != '"' || end + 1 < line.Length && line[end + 1] == '"'))
                    end += line[end] == '"' ? 2 : 1;
                cells.Add(line[(i + 1)..Math.Min(end, line.Length)].Replace("\"\"", "\"").Replace("\\n", "\n"));
                i = end + 1;
            }
            else
            {
                var end = line.IndexOf(',', i);
                if (end < 0)
                    end = line.Length;
                cells.Add(line[i..end].Replace("\\n", "\n"));
                i = end;
            }
        }
        return [.. cells];
    }
}
